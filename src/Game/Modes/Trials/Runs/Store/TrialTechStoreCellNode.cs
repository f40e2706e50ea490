/*
 * Shows one item of a run's store and carries out its purchase. The item holds either an ability
 * or a config item, and reload picks the texts, icon and quality accordingly. Binding to battle
 * gold lets reloadResource update the button as the balance changes. A tap goes through the checks
 * in onClickBuyBtn, then pays and hands the goods to the stage.
 */
using EducationUI;

namespace TrialUI;

/// <summary>An item in the store of a run. It can be bought once.</summary>
public partial class TrialTechStoreCellNode
{
    private EducationNode educationNode = null!;

    public StoreAbilityObject obj { get; private set; } = null!;

    /// <summary>
    /// Goods without a cost count as 0.
    /// </summary>
    private double Price => obj.cost?.count ?? 0;

    private AbilityRuleStageObject? Stage => educationNode.battleObject.stageObj as AbilityRuleStageObject;

    /// <summary>
    /// Only config items can be useless; for an ability, or without a fitting stage, this is false.
    /// </summary>
    private bool IsUseless => obj.itemConfig is { } item && Stage?.IsUseless(item) == true;

    private bool CanPay => educationNode.mainData.resourceShowCount(Resource.BattleGold) >= Price;

    public void reload(EducationNode educationNode, StoreAbilityObject reward)
    {
        Scope.Renew(educationNode);
        (this.educationNode, obj, status.SelectedIndex) = (educationNode, reward, 0);
        if (reward.abilityData is { } ability)
        {
            // An ability that the hero already has is described by actualDesc, a new one by
            // unlockActualDesc.
            var known = educationNode.battleObject.hero.getAbilityIns(ability.id) != null;
            (nameLabel.Text, iconNode.Url, quality.SelectedIndex) = (ability.name, ability.IconUrl, ability.config.quality);
            descLabel.Text = known ? ability.actualDesc : ability.unlockActualDesc;
        }
        else if (reward.itemConfig is { } item)
        {
            (nameLabel.Text, iconNode.Url, quality.SelectedIndex) =
                (LocalizedUtils.StringForKey(item.name), $"ui://TrialUI/item-{item.type}", 0);
            descLabel.Text = item.actualDesc;
        }

        buyBtn.Text = ObjectConvert.toMPLString(Price);
        Scope.BindResource(Resource.BattleGold, reloadResource);
    }

    protected override void OnCreated() => buyBtn.Clicked.Add(onClickBuyBtn);

    private void reloadResource()
    {
        isEnough.SelectedIndex = CanPay ? 1 : 0;
        buyBtn.Greyed = IsUseless;
    }

    private void onClickBuyBtn()
    {
        if (status.SelectedPage == "claimed" || Stage is not { } stage)
            return;

        // Comes before the check of the gold, so a player who could not pay either is told that
        // the item would do nothing.
        if (IsUseless)
        {
            Toast.Show("血量是满的，汤先留着吧");
            return;
        }

        if (!CanPay)
        {
            educationNode.ResourceNotEnough(Resource.BattleGold);
            return;
        }

        // Marked as claimed before the gold is taken and the goods are handed over, so a further
        // tap on this cell ends at the first check.
        status.SelectedPage = "claimed";
        educationNode.mainData.costResource(Resource.BattleGold, Price);
        if (obj.abilityData is { } ability)
        {
            stage.addAbilityByStore(ability);
            Toast.Show("获得{0}", StringConvert.colorString(ability.name));
        }
        else if (obj.itemConfig is { } item)
        {
            stage.UseItem(item);
            Toast.ShowText(item.actualDesc);
        }
    }
}
