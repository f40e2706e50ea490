using EducationUI;

namespace CommonUI.UserDefineObject;

/// <summary>
/// A label beside a cost or a reward with the number of tickets for half the price, or the remaining time of a boost. A tap explains it.
/// </summary>
public abstract class HalfCostLabel : Label
{
    /// <summary>The page of the layout, and the prop whose description is shown.</summary>
    private static readonly Dictionary<PropType, (int Page, string Entry)> Kinds = new()
    {
        [PropType.X2SJ] = (0, "prop10000"),
        [PropType.RYSDSPBJ] = (1, "prop10001"),
        [PropType.DoubleIronTrialReward] = (2, "prop10002"),
        [PropType.DoublePvpTrialReward] = (3, "prop10003"),
        [PropType.DoublePvpTrialReward2] = (4, "prop10004"),
        [PropType.DoubleChipTrialReward] = (5, "prop10005"),
        [PropType.DoubleGoldTrialReward] = (6, "prop10006"),
        [PropType.StageGemReward] = (7, "prop10007"),
        [PropType.ThreeChipTrialReward] = (8, "prop10008"),
    };

    private EducationData educationData = null!;
    private bool isShelfAtHalfCost;

    public PropType propType { get; private set; }

    public void reload(EducationNode educationNode, PropType propType)
    {
        Scope.Renew(educationNode);
        (educationData, this.propType) = (educationNode.mainData, propType);
        Scope.Listen(educationData, it =>
        {
            it.addPropEvent += onPropChange;
            it.usePropEvent += onPropChange;
        });
        Clicked.Add(onClickAction);
        if (educationData.propDataRoot.Boosts.ContainsKey(propType))
            Scope.EverySecond(reloadView);
        else
            reloadView();
    }

    /// <summary>For one of the merchant's shelves.</summary>
    public void reload(EducationNode educationNode, StoreModuleData moduleData)
    {
        reload(educationNode, PropType.RYSDSPBJ);
        Scope.Fresh("shelf").Listen(moduleData, it => it.halfCostChangeEvent += shelf => ShowShelf(shelf.isHalfCost));
        ShowShelf(moduleData.isHalfCost);
    }

    /// <summary>For the merchant's slate: whether the shelf beside it sells at half price.</summary>
    public void ShowShelf(bool isHalfCost)
    {
        isShelfAtHalfCost = isHalfCost;
        reloadView();
    }

    private void onPropChange(PropType changed)
    {
        if (changed == propType)
            reloadView();
    }

    private void reloadView()
    {
        if (!Kinds.TryGetValue(propType, out var kind) || propType == PropType.DoublePvpTrialReward2)
            return;

        var count = educationData.getPropCount(propType);
        GetController("type")!.SelectedIndex = kind.Page;
        (Visible, Text) = educationData.propDataRoot.Boosts.TryGetValue(propType, out var boost)
            ? (boost.IsOn, DateTimeFormatter.ClockMinute.GetFormatString(boost.RemainTime))
            : propType == PropType.X2SJ
                ? (count > 0, LocalizedUtils.Format("{0}件", count))
                : (isShelfAtHalfCost, LocalizedUtils.Format("{0}次", count + 1));
    }

    private void onClickAction()
    {
        if (Kinds.TryGetValue(propType, out var kind))
            PopupManager.Instance.ShowWindow(new ItemInfoWindow(new SimpleRewardConfig(kind.Entry, null)));
    }
}
