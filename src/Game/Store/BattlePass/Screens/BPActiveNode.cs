using EducationUI;

namespace BattlePassUI;

/// <summary>The level of the battle pass and the points towards the next. The bar moves when the flying points arrive.</summary>
public partial class BPActiveNode
{
    private const float aniDelay = 1;

    /// <summary>Seconds after which points are shown that don't arrive by flying.</summary>
    private const float LongestFlight = 1.5f;

    private PassLevelData activeData = null!;
    private float shown;

    public void reload(EducationNode educationNode, PassLevelData activeData)
    {
        Scope.Renew(educationNode);
        this.activeData = activeData;
        Scope.Listen(educationNode.mainData, it => it.clearTempResourceEvent += resource =>
        {
            if (resource == Resource.BPPoint)
                startAni();
        });
        Scope.Listen(activeData, it => it.addCountAction += _ => Scope.Fresh(nameof(LongestFlight)).After(LongestFlight, startAni));
        Show(activeData.Progress);
    }

    private void startAni()
    {
        Scope.Drop(nameof(LongestFlight));
        var (from, elapsed) = (shown, 0f);
        Scope.Fresh(nameof(startAni)).EveryFrame(seconds =>
        {
            elapsed += seconds;
            Show(elapsed < aniDelay ? float.Lerp(from, activeData.Progress, elapsed / aniDelay) : activeData.Progress);
            if (elapsed >= aniDelay)
                Scope.Drop(nameof(startAni));
        });
    }

    /// <summary>The last level is shown as the full bar of the previous one.</summary>
    private void Show(float progress)
    {
        shown = progress;
        var level = Math.Min((int)progress, activeData.maxLevel - 1);
        var need = activeData.getNeedCountByLevel(level);
        (levelLabel.Text, nextLevelLabel.Text) = ($"{level}", $"{level + 1}");
        (bar.Max, bar.Value) = (need, Math.Round((progress - level) * need));
        isFull.SelectedIndex = progress >= activeData.maxLevel ? 1 : 0;
    }
}
