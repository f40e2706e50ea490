/*
 * Scripts a preview of the dice board, its task tab and the windows that can open over it, using
 * one event with 5 points.
 */
using SpHDUI;

namespace Game.Events;

/// <summary>The outing's board and all its windows.</summary>
public sealed class MeadowPreview : HDPagePreview
{
    public MeadowPreview() : base(7, week: 2, points: 5)
    {
        Step("boosted tiles", () => Hub.addDiceEvent(Event, 4));
        Step("its tasks", () => Top<HDCommonWindow>().ShowTab(HDModule.Task));
        Open("a die that waits", () =>
        {
            // The die is thrown before the window is made, so the page opens with a throw already
            // pending.
            Hub.ThrowDie(Event);
            return new HDCommonWindow(Event);
        });
        OpenAdventures("story", 5, Look);
        // Relies on the config: this dice event needs at least two options, and the effect with
        // key 2 must exist.
        OpenOverPage("a mishap", () => new DiceAdventureResultWindow(
            Look, Event, Content.config.diceEvent[1].optionList[1], Content.config.eventEffect[2], isLucky: false, static () => { }));
        OpenOverPage("the effects", () => new DiceEventWindow(Look, Event));
        OpenOverPage("the laps", () => new SpHDRewardInfoWindow(Event));
        OpenOverPage("buying dice", () => new HDExchangeWindow(Event));
    }

    private static DiceLook Look => SpHDDiceNode.Meadow;
}
