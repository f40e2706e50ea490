using EducationUI;

namespace StoreUI;

/// <summary>A patron card on sale, with its benefits and remaining time.</summary>
public sealed partial class StoreItemNode11 : StorePackItemNode
{
    public override void reload(EducationNode educationNode, StoreItemData itemData)
    {
        base.reload(educationNode, itemData);
        var days = itemData.config.reward.FirstOrDefault(static one => one.rewardType == SimpleRewardType.Patron);
        if (days == null || educationData.PatronOf(days) is not var (patronData, _))
        {
            Log.Error($"找不到patron，商品id:{itemData.id}");
            return;
        }

        Scope.Listen(patronData, it =>
        {
            it.activateEvent += reloadPatron;
            it.inactivateEvent += reloadPatron;
            it.updateEvent += reloadPatron;
        });
        reloadPatron(patronData);
        purchaseBtn!.GetChild("cooldownLabel")!.Text = LocalizedUtils.StringForKey("已开通");
        rightList.Fill(
            patronData.config.skillList, static (StorePatronRightLabel row, PatronSkillConfig skill) => row.Text = skill.desc);
    }

    protected override void Purchase() => educationData.buyStoreItem(itemData, curCost);

    private void reloadPatron(PatronData patron)
    {
        isActive.SelectedIndex = patron.active ? 1 : 0;
        remainTimeLabel.Text = DateTimeFormatter.Default1Unit.GetFormatString(patron.remainTime);
    }
}
