/*
 * Exchanges the affix of one place for another of its candidates. The binding to the price's
 * resource leads to reloadView, which shows the current affix, the other candidates and whether
 * the price is covered. A click has to pass every check before anything is paid, so a refused
 * click costs nothing. The place must already hold an affix, since reloadView reads it without a
 * null check.
 */
using System.Globalization;
using EquipmentUI;

namespace Game.Meta;

/// <summary>The player pays to replace an affix by a random other one of its smith level. A reset doesn't refund this.</summary>
public sealed class EquipmentSmithChangeAbilityWindow(EquipmentInstance instance, EquipmentSmithLevelInstance levelInstance)
    : BattleWindow<EquipmentSmithChangeAbilityMainNode, EquipmentSmithChangeAbilityNode>
{
    private readonly SimpleRewardConfig price = instance.config.smithConfig!.upgrade.changeAbility[0];

    public override int showResource => price.rewardId;

    /// <summary>
    /// Computed on each read: after an exchange the new affix drops out and the former one is
    /// offered again.
    /// </summary>
    private List<EquipmentSmithAbilityInstance> otherAbilitys => levelInstance.abilityList.FindAll(other => other.id != levelInstance.cId);

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.weaponIconNode.reload(instance);
        viewNode.weaponIconNode.hideLevelLabel.SelectedIndex = 1;
        viewNode.okBtn.Clicked.Add(CloseBtnEvent);
        viewNode.changeBtn.Clicked.Add(changeBtnEvent);
        viewNode.changeBtn.Icon = Resource.getResourceIcon(price.rewardId);
        // OnInit has no direct call of reloadView; the labels and the price depend on this
        // binding.
        Scope.BindResource(price.rewardId, reloadView);
    }

    private void reloadView()
    {
        viewNode.descLabel.Text = levelInstance.currentAbilityInstance!.localizedDesc;
        viewNode.upgradeInfoList.Fill(otherAbilitys, (SmithLineLabel line, EquipmentSmithAbilityInstance other) =>
            line.Text = other.getDescWithOriginRangeByCon(instance.smithLevel));
        viewNode.changeBtn.resourceLabel.Text = price.count.ToString("0", CultureInfo.InvariantCulture);
        viewNode.changeBtn.isEnough.SelectedIndex = educationData.resourceShowCount(price.rewardId) >= price.count ? 1 : 0;
    }

    private void changeBtnEvent()
    {
        // Ignores clicks during the animation: a double click would replace an affix that the player has not read yet.
        if (viewNode.changeAni.Playing)
            return;

        if (!educationData.checkResourceEnough(price.rewardId, price.count))
        {
            educationNode.ResourceNotEnough(price.rewardId);
            return;
        }

        // Checked before the payment: with the current affix as the only candidate, there is
        // nothing to exchange it for.
        if (otherAbilitys.Count == 0)
        {
            Toast.Show("当前没有可以更换的技能");
            return;
        }

        viewNode.status.SelectedPage = "Two";
        // Not booked through addEquipmentSmithCost, unlike the tries in the rate window, which
        // keeps the price out of the recorded smith costs.
        educationData.costResource(price.rewardId, price.count);
        educationData.changeEquipmentSmithAbility(instance, levelInstance);
        viewNode.changeAni.Play();
        // Has to follow the change: a reload set off by the payment above would still show the
        // former affix.
        reloadView();
    }
}
