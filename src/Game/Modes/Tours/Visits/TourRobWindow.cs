namespace Game.Modes;

/// <summary>A raid on somebody's silver.</summary>
// TODO: raid - the guessing game with twelve bags; until then the drawn outcome is paid at once
public sealed class TourRobWindow(TourData tourData, Action<TourData>? callback) : WindowWithoutLayout
{
    protected override void Answer() =>
        PopupManager.Instance.ShowWindow(new RewardWindow(educationData.endRob(tourData), () => callback?.Invoke(tourData)));
}
