using BreakthroughUI;

namespace Game.Meta;

/// <summary>Upgrades the breakthrough with pills: each level skips more stages and stores more charges.</summary>
public sealed class BreakthroughUpgradeWindow : PopupWindow<BreakthroughUpgradeMainNode, BreakthroughUpgradeNode>
{
    private BreakthroughData Breakthrough => educationData.breakthroughData;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.btn.Clicked.Add(Upgrade);
        Scope.BindResource(Resource.Sutongwan, reloadView);
    }

    private void reloadView()
    {
        var stages = educationData.getBreakthrougLevel(educationData.chapterData!.maxStage);
        var reach = Breakthrough.isMaxLevel
            ? LocalizedUtils.Format("[img]ui://BreakthroughUI/dot[/img]每使用1次，立即速通{0}关。（最高进度越高，速通关卡数越多）", stages)
            : LocalizedUtils.Format(
                "[img]ui://BreakthroughUI/dot[/img]每速通1次，立即速通{0}（[color=#ff6600]+{1}[/color])关。（最高进度越高，速通关卡数越多；但速通无法超过当前最高进度）",
                stages,
                Breakthrough.config.levelStage);
        var charges = LocalizedUtils.Format(
            "[img]ui://BreakthroughUI/dot[/img]每{0:0}分钟恢复一次，储存上限{1}次",
            Breakthrough.energyData.basic.refreshTime / 60.0,
            Breakthrough.energyData.basic.limitCount);

        viewNode.descLabel1.Text = reach + "\n" + charges;
        viewNode.levelLabel.Text = LocalizedUtils.Format("等级{0}", Breakthrough.level);
        viewNode.btn.resourceLabel.Text = $"{educationData.resourceShowCount(Resource.Sutongwan):0}/{Breakthrough.upgradeCost:0}";
        viewNode.btn.isEnough.SelectedIndex = educationData.CanUpgradeBreakthrough ? 1 : 0;
        viewNode.isMaxLevel.SelectedIndex = Breakthrough.isMaxLevel ? 1 : 0;
    }

    private void Upgrade()
    {
        if (Breakthrough.isMaxLevel)
            return;

        if (!educationData.CanUpgradeBreakthrough)
        {
            educationNode.ResourceNotEnough(Resource.Sutongwan);
            return;
        }

        educationData.costResource(Resource.Sutongwan, (long)Breakthrough.upgradeCost);
        educationData.upgradeBreakthrough();
        viewNode.startAni.Play();
        reloadView();
    }
}
