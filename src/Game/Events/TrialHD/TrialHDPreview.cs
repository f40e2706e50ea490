/*
 * Sets up preview screens for one ranked trial event, chosen by the id that a subclass passes: 1
 * for SweetsPreview, 2 for MasksPreview. The shop and pack steps switch tabs on the TrialHDWindow
 * that is on top, so one must be open before them.
 */
namespace Game.Events;

/// <summary>An event's ranked trial: its entrance, its shop and packs, and the result of a run.</summary>
public abstract class TrialHDPreview : EventPreview
{
    protected TrialHDPreview(int id, int week) : base(week)
    {
        Open("the entrance", () =>
        {
            var level = Event().trialData!;
            Hub.addHDTrialStage(5, level);
            Hub.addHDTrialScore(level.config.getTrialNextStageScore(4) * 1.2, level);
            Hub.addTrialHDCount(140, Event());
            return new TrialHDWindow(Event());
        });
        Step("the shop", () => Top<TrialHDWindow>().ShowTab(HDModule.Reward));
        Step("the packs", () => Top<TrialHDWindow>().ShowTab(HDModule.Store));
        Open("no ticket left", () =>
        {
            // Spends exactly the whole stock of the trial's tickets, leaving none.
            Hub.costEnergy(Event().trialDataRoot!.config.energy, Hub.totalEnergy(Event().trialDataRoot!.config.energy));
            return new TrialHDWindow(Event());
        });
        Open("a result", () =>
        {
            var run = (HDTrialStageObject)Main.battleObject.createStageObject(Event().trialData!);
            // The initializer sets stageObj because the window reads score and level from it in
            // OnInit.
            return new HDTrialResultWindow(run.getHDTrialReward(), static () => { }, Event().trialDataRoot!) { stageObj = run };
        });

        TrialHDData Event() => Hub.trialHDDataRoot!.datas[id];
    }
}

public sealed class SweetsPreview() : TrialHDPreview(id: 1, week: 3);

public sealed class MasksPreview() : TrialHDPreview(id: 2, week: 6);
