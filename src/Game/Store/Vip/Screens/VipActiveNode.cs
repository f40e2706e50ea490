using EducationUI;

namespace VipUI;

/// <summary>The bar from one VIP level to the next. It can fill up through several levels.</summary>
public partial class VipActiveNode
{
    /// <summary>Duration of the filling in seconds.</summary>
    private const float aniDelay = 1;

    private VipDataRoot levels = null!;

    /// <summary>The displayed level.</summary>
    private int aniLevel;

    /// <param name="forAni">Shows only given values instead of following the player's points.</param>
    public void reload(EducationNode educationNode, bool forAni)
    {
        Scope.Renew(educationNode);
        levels = educationNode.mainData.vipDataRoot;
        if (forAni)
            return;

        Scope.Listen(levels, it => it.pointChangeEvent += ShowPlayer);
        ShowPlayer();

        void ShowPlayer() => setValue(levels.level, levels.vipPoint, needAni: false);
    }

    public void setValue(int level, int vipPoint, bool needAni)
    {
        var isTop = level >= levels.maxLevel;
        var missing = isTop ? 0 : levels.CostOf(level) - vipPoint; // 0 also in a banner whose points just reach the next level
        tipLabel.Text = missing == 0 ? "" : LocalizedUtils.Format(
            "再获得<img src='ui://CommonUI/VipPointIcon' width=55 height=55 />{0}即可达到{1}级", missing, level + 1);
        Scope.Drop(nameof(Fill));
        if (needAni)
            Fill(level, vipPoint, isTop ? level : level + (double)vipPoint / levels.CostOf(level));
        else
            Show(level, isTop ? levels.CostOf(level) : vipPoint);
    }

    /// <param name="goal">In levels: 2.5 is halfway from 2 to 3.</param>
    private void Fill(int level, int vipPoint, double goal)
    {
        var (start, elapsed) = (aniLevel >= levels.maxLevel ? aniLevel : aniLevel + bar.Value / bar.Max, 0f);
        Scope.Fresh(nameof(Fill)).EveryFrame(seconds =>
        {
            elapsed += seconds;
            var now = double.Lerp(start, goal, elapsed / aniDelay);
            if (elapsed >= aniDelay || now >= levels.maxLevel)
                setValue(level, vipPoint, needAni: false);
            else
                Show((int)now, (int)(now % 1 * levels.CostOf((int)now)));
        });
    }

    private void Show(int level, int points)
    {
        aniLevel = level;
        (levelLabel.Text, nextLevelLabel.Text) = ($"{level}", $"{Math.Min(level + 1, levels.maxLevel)}");
        (bar.Max, bar.Value) = (Math.Max(1, levels.CostOf(level)), points);
    }
}
