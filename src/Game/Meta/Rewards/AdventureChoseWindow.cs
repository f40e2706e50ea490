using Game.UI;

namespace Game.Meta.Rewards;

/// <summary>Asks the player what the hero shall do.</summary>
// TODO: windows - adventures
public sealed class AdventureChoseWindow(
    StageRewardData stageRewardData, Action callback1, Action<StageRewardData, Action, StageRewardOption?> callback) : WindowWithoutLayout
{
    public StageRewardData stageRewardData { get; } = stageRewardData;

    protected override void Answer() => callback(stageRewardData, callback1, stageRewardData.config.chose?.optionList.FirstOrDefault());
}
