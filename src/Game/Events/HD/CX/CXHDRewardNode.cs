using EducationUI;

namespace CXHDUI;

/// <summary>The money jar beside a cabinet of goods, the special ones on its top shelf.</summary>
public sealed partial class CXHDRewardNode : EventPage<HDData>
{
    protected override void Show()
    {
        Stock(list1, Event.currData!.specialRewardList);
        Stock(list2, Event.currData.normalRewardList);

        var jar = MoneyJar.Of(educationData, Event);
        jar.Bind(Scope, educationData, () => enterBtn.Show(jar));
        Scope.On(enterBtn.Clicked, () => PopupManager.Instance.ShowWindow(new CXHDChestWindow(Event)));
    }

    // Also called when the player leaves the page: points may have arrived while he was looking.
    protected override void OnSelected(bool isSelected) => educationData.viewHdRewardStatus(Event);

    private void Stock(UIList shelves, List<HDRewardData> goods) =>
        shelves.Fill(goods, (CXHDRewardCellNode cell, HDRewardData good) => cell.reload(educationNode, Event, good));
}

/// <summary>The jar with the level of its contents.</summary>
public sealed partial class CXHDChestEnterBtn
{
    public void Show(MoneyJar jar)
    {
        countLabel.Text = jar.ValueText;
        filling.FillAmount = jar.IsComplete ? 0 : Math.Min(1f * jar.Value / jar.Goal, 1);
        isReady.SelectedIndex = jar is { IsFull: true, IsComplete: false } ? 1 : 0;
    }
}

/// <summary>One of the goods in the cabinet.</summary>
public sealed partial class CXHDRewardCellNode
{
    public void reload(EducationNode mainNode, HDData hdData, HDRewardData rewardData)
    {
        Scope.Renew(mainNode);
        var (config, first) = (rewardData.config, rewardData.config.free[0]);
        itemNode.reload(first);
        itemNode.FollowName(Scope, () =>
        {
            var name = itemNode.nameLabel.Text;
            var times = name is [>= '0' and <= '9', ..] ? "×" : ""; // or the count would run into a name such as "3星…"
            nameLabel.Text = first is { rewardType: SimpleRewardType.Resource, count: > 1 } ? $"{first.count}{times}{name}" : name;
        });
        (costIcon.Url, costLabel.Text) = (Resource.getResourceIcon(hdData.resourceType), $"{config.cost}");
        Scope.Listen(hdData, it => it.changeCountAction += _ => reloadView());
        Scope.On(Clicked, () =>
        {
            if (HDPurchaseWindow.CanBuyOrTell(mainNode, rewardData))
                PopupManager.Instance.ShowWindow(new HDPurchaseWindow(rewardData));
        });
        reloadView();

        void reloadView()
        {
            countLabel.Text = config.count == -1
                ? LocalizedUtils.Format("已兑换{0}件", rewardData.count)
                : LocalizedUtils.Format("剩余{0}件", config.count - rewardData.count);
            isEnough.SelectedIndex = hdData.hdPoint >= config.cost ? 1 : 0;
            reachMaxBuyCount.SelectedIndex = rewardData.reachMaxCount ? 1 : 0;
        }
    }
}
