/*
 * Registers the night market's sample scenes: one step claims the first milestone and adds an
 * effect through the shared hub, and the rest open the task, pack, riddle and result windows on
 * the same event.
 */
using ZQHDUI;

namespace Game.Events;

/// <summary>The night market's board and all its windows.</summary>
public sealed class NightMarketPreview : HDPagePreview
{
    public NightMarketPreview() : base(10, week: 4, points: 12)
    {
        Step("a milestone claimed, an effect running", () =>
        {
            Hub.claimStageReward(Content.stageList[0], Event);
            Hub.addDiceEvent(Event, 3);
        });
        OpenOverPage("its tasks", () => new ZQHDTaskWindow(Event));
        OpenOverPage("its packs", () => new ZQHDExchangeWindow(Event));
        OpenAdventures("riddle", 6, Look);
        // The configuration must hold diceEvent 1 with at least one option, and eventEffect 5.
        OpenOverPage("solved", () => new DiceAdventureResultWindow(
            Look, Event, Content.config.diceEvent[1].optionList[0], Content.config.eventEffect[5], isLucky: true, static () => { }));
    }

    private static DiceLook Look => ZQHDDiceNode.Market;
}
