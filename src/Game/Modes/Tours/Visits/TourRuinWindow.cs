namespace Game.Modes;

/// <summary>A blow at a part of somebody's house.</summary>
// TODO: ruin - the choice of part and target, the target's shield, HeroRuinNode; until then the first part is hit at once
public sealed class TourRuinWindow(TourData tourData, Action<TourData>? callback) : WindowWithoutLayout
{
    protected override void Answer()
    {
        var reward = educationData.endRuin(tourData, educationData.houseDataRoot.currentHouseData!.partList[0], ruinSucc: true);
        PopupManager.Instance.ShowWindow(new RewardWindow(reward, () => callback?.Invoke(tourData)));
    }
}
