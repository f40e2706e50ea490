/*
 * Fills the window from one costume and keeps it current: the gem balance drives the look of the
 * two buttons, and an unlocked lower price runs ShowTask again. Both buttons end in Buy, with the
 * full or the lower price. Buy checks the status and the gems, then pays, hands the costume over
 * through EducationData, puts it on and closes the window.
 */
using EquipmentUI;

namespace Game.Meta;

/// <summary>Sells a costume for gems, at a lower price if the player has earned it. He puts it on at once.</summary>
public sealed class VanityBuyWindow(VanityData vanityData) : BattleWindow<VanityBuyMainNode, VanityBuyNode>
{
    public override int showResource => Resource.Gem;

    protected override void OnInit()
    {
        base.OnInit();
        var config = vanityData.config;
        (viewNode.bgLabel.Text, viewNode.quipLabel.Text) = (vanityData.name, vanityData.actualDesc);
        viewNode.figure.reload(config);
        viewNode.itemNode.reload(new SimpleRewardConfig(SimpleRewardType.Vanity, config.id, 1));
        viewNode.gainLabel.Text = LocalizedUtils.Format("获得作用:{0}", vanityData.propertyDesc);
        viewNode.showWeaponIcon.SelectedIndex = config.weaponType == WeaponCategory.All ? 0 : 1;
        // Pages count from 0 and weapon types from 1, so type 3 shows page 2; a type of 0 is held
        // at page 0 instead of -1.
        viewNode.equipNode.weaponType.SelectedIndex = Math.Max(0, config.weaponType - 1);
        viewNode.btn.resourceLabel.Text = viewNode.halfOffBtn.cutOffLabel.Text = ObjectConvert.toMPLString(vanityData.cost);
        viewNode.halfOffBtn.resourceLabel.Text = ObjectConvert.toMPLString(vanityData.halfCost);
        viewNode.btn.Clicked.Add(() => Buy(vanityData.cost));
        viewNode.halfOffBtn.Clicked.Add(BuyAtHalfPrice);
        Scope.BindResource(Resource.Gem, () =>
        {
            viewNode.btn.isEnough.SelectedIndex = educationData.checkGemEnough(vanityData.cost) ? 1 : 0;
            viewNode.halfOffBtn.isEnough.SelectedIndex = educationData.checkGemEnough(vanityData.halfCost) ? 1 : 0;
        });
        // The task can be completed while the window is open, so the page, bar and grey look are
        // set again then.
        Scope.Listen(vanityData, it => it.unlockHalfCostAction += _ => ShowTask());
        ShowTask();
        // Only a costume of this event, while it is open and has data, gets a countdown; the
        // window then closes when the run ends, so it can't be bought later from here.
        if (config.channel == RewardChannel.HD18 && educationData.hdData18 is { isOpen: true, openData: { } run } encore)
        {
            Scope.EverySecond(() =>
                viewNode.timeLabel.Text = LocalizedUtils.Format("限时: {0}", DateTimeFormatter.Default2Unit.GetFormatString(run.remainTime)));
            Scope.OnRunEnd(educationData, encore, CloseBtnEvent);
        }
    }

    private void ShowTask()
    {
        viewNode.taskPage.SelectedPage = !vanityData.config.canHalfCost ? "none" : vanityData.isHalfCost ? "taskComplete" : "task";
        viewNode.taskDescLabel.Text = vanityData.halfCostDesc;
        (viewNode.progressBar.Max, viewNode.progressBar.Value) = (vanityData.config.halfCostExpLevel, vanityData.halfCostLevel);
        // Grey is only the look: a tap still reaches BuyAtHalfPrice, which explains that the task
        // comes first.
        viewNode.halfOffBtn.Greyed = !vanityData.isHalfCost;
    }

    private void BuyAtHalfPrice()
    {
        if (vanityData.isHalfCost)
            Buy(vanityData.halfCost);
        else
            Toast.Show("要完成半价任务才能半价购买哦");
    }

    private void Buy(double price)
    {
        if (vanityData.status != VanityStatus.Unlock)
            return; // a second tap while the window closes

        if (!educationData.checkGemEnough(price))
        {
            educationNode.ResourceNotEnough(Resource.Gem);
            return;
        }

        // Paying comes after both checks, so a refused purchase costs nothing. The costume must be
        // gained before it is put on, and gainVanity also marks its offer as seen.
        educationData.costResource(Resource.Gem, price, new RewardChannel(RewardChannel.Vanity));
        educationData.gainVanity(vanityData);
        educationData.equipVanity(vanityData);
        GameSoundManager.playSFX("Dress");
        Toast.ShowText(Receipt());
        CloseBtnEvent();
    }

    private string Receipt()
    {
        var config = vanityData.config;
        var gained = config.weaponType == WeaponCategory.Skin
            ? LocalizedUtils.Format("获得{0}, ", vanityData.name)
            : LocalizedUtils.Format("获得{0},【{1}】武器", vanityData.name, WeaponCategory.GetNameById(config.weaponType));
        // Bonuses are joined by a comma; without any, only the first part of the text is left.
        return gained + string.Join("，", config.Bonuses.Select(static bonus => LocalizedUtils.Format(
            "{0}提升{1}", BattleProperty.getPropertyName(
                bonus.Property), $"[color=#FF6600]{ObjectConvert.toMPString(bonus.Value)}[/color]")));
    }
}
