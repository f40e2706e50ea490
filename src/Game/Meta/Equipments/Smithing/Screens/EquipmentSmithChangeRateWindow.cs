/*
 * Sells tries at raising the value of one affix. A click goes through MayTry, then through
 * PayAndTry once or up to ten times, and ends in Report, which picks the notice and the animation.
 * The prices follow the resource through a binding, while reloadView redraws the affix, its bar
 * and the chance. The place must hold an affix with a cost when the window is created, because the
 * price is read right then.
 */
using ButtonUI;
using EquipmentUI;

namespace Game.Meta;

/// <summary>The player pays for tries to improve an affix, one or ten at a time.</summary>
public sealed class EquipmentSmithChangeRateWindow(EquipmentInstance instance, EquipmentSmithLevelInstance levelInstance)
    : BattleWindow<EquipmentSmithChangeRateMainNode, EquipmentSmithChangeRateNode>
{
    private const int ManyTries = 10;
    private const string Summary = "完成洗炼{0}次！其中成功{1}次，失败{2}次";

    private readonly SimpleRewardConfig price = levelInstance.currentAbilityInstance!.getCrCost()!;

    public override int showResource => price.rewardId;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.weaponIconNode.reload(instance);
        viewNode.weaponIconNode.hideLevelLabel.SelectedIndex = 1;
        viewNode.changeBtn.Clicked.Add(changeBtnEvent);
        viewNode.changeBtn1.Clicked.Add(change10BtnEvent);
        viewNode.resultLabel.Text = LocalizedUtils.StringForKey("洗练以下能力，有概率从范围内获得能力提升:");
        // After a success the old value stays on screen until the animation reaches this hook,
        // which is why Report leaves out reloadView in that case.
        viewNode.succAni.SetHook("change", () =>
        {
            viewNode.status.SelectedPage = "Two";
            reloadView();
        });
        Scope.BindResource(price.rewardId, reloadPrices);
        reloadView();
    }

    private void reloadView()
    {
        var affix = levelInstance.currentAbilityInstance!;
        viewNode.descLabel.Text =
            $"{affix.localizedDesc}\n[size][color=#8F9091]{affix.getRangeDescByCon(affix.level)}[/color][/size]";
        (viewNode.bar.Max, viewNode.bar.Value) = (affix.maxCount, levelInstance.val);
        viewNode.limitStatus.SelectedPage = EquipmentSmithLevelChangeCellNode.LimitOf(levelInstance);
        reloadSuccRate();
    }

    private void reloadPrices()
    {
        var owned = educationData.resourceShowCount(price.rewardId);
        viewNode.btnStatus.SelectedPage = owned > price.count * ManyTries ? "Two" : "One";
        ShowPrice(viewNode.changeBtn, price.count);
        // Shows the price of all ten tries, although change10BtnEvent may stop earlier and then
        // charges only for the tries it made.
        ShowPrice(viewNode.changeBtn1, price.count * ManyTries);

        void ShowPrice(UpgradeBtn button, double cost)
        {
            (button.Icon, button.resourceLabel.Text) =
                (Resource.getResourceIcon(price.rewardId), ObjectConvert.toMPLString(cost));
            button.isEnough.SelectedIndex = owned >= cost ? 1 : 0;
        }
    }

    private void reloadSuccRate()
    {
        // Capped at 1, so that the label stops at 100% when the chance adds up to more.
        var chance = LocalizedUtils.Format("{0}概率", LongConvert.rateString(Math.Min(levelInstance.getCrExtraPro(), 1), "{0:0}%"));
        viewNode.rateLabel.Text = LocalizedUtils.Format("{0}提升能力，每失败1次额外提升{1}，成功后清除",
            StringConvert.colorString(chance), StringConvert.colorString(LongConvert.rateString(levelInstance.crExtraPro, "{0:0}%")));
    }

    private void changeBtnEvent()
    {
        if (!MayTry(1))
            return;

        var isLucky = PayAndTry();
        Report(isLucky, LocalizedUtils.StringForKey(isLucky ? "洗炼能力值成功" : "洗炼能力值失败"));
    }

    private void change10BtnEvent()
    {
        if (!MayTry(ManyTries))
            return;

        var (tries, lucky) = (0, 0);
        // CanRefine is asked again before each try, because the try before it may have been the
        // last one possible. If it says no after four tries with one success, tries is 4, lucky is
        // 1, the message reports 3 failures, and only four tries are paid.
        for (; tries < ManyTries && educationData.CanRefine(levelInstance); tries++)
            lucky += PayAndTry() ? 1 : 0;

        // The same sentence is built twice: with coloured numbers for the label in the window, and
        // with plain ones for the notice.
        viewNode.resultLabel.Text = LocalizedUtils.Format(
            Summary, IntConvert.colorString(tries), IntConvert.colorString(lucky), IntConvert.colorString(tries - lucky));
        // One success is enough for the whole batch to count as lucky and play the success
        // animation.
        Report(lucky > 0, LocalizedUtils.Format(Summary, tries, lucky, tries - lucky));
    }

    /// <summary>Whether the tries are possible. Tells the player the reason if not.</summary>
    private bool MayTry(int times)
    {
        // The full price must be there in advance: ten tries at 5 each need 50, even if the loop
        // ends early. As this test comes first, a player who is short of the resource hears about
        // that before the limit or the network.
        if (!educationData.checkResourceEnough(price.rewardId, price.count * times))
        {
            educationNode.ResourceNotEnough(price.rewardId);
        }
        else if (levelInstance.isReachCrMaxVal)
        {
            Toast.Show("当前能力值已经达到上限");
        }
        else if (!NTPManager.ConnectionEnabled)
        {
            // Without a connection no try starts, and nothing has been paid at this point.
            PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
                LocalizedUtils.StringForKey("提示"), LocalizedUtils.StringForKey("暂时无法洗炼，请检查你的网络后重试。")));
        }
        else
        {
            return true;
        }

        return false;
    }

    private bool PayAndTry()
    {
        // Payment and booking come before the try, so a failed try costs as much as a successful
        // one and both are recorded among the smith costs of the piece.
        educationData.costResource(price.rewardId, price.count);
        educationData.addEquipmentSmithCost(instance, [price]);
        return educationData.changeEquipmentSmithRate(instance, levelInstance);
    }

    /// <summary>
    /// Called once per click, so a batch of ten gives one notice and one animation instead of ten.
    /// </summary>
    private void Report(bool isLucky, string text)
    {
        Global.Instance.showNoticeInformationNodeByString(text, new Vector2(0.5f));
        (isLucky ? viewNode.succAni : viewNode.failAni).Play();
        if (!isLucky)
            reloadView();
        educationData.addCurrentPackDelay(1);
    }
}
