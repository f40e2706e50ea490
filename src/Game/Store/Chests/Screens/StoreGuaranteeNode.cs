/*
 * Shows how far a guarantee has progressed and which reward comes next. The owner calls reload
 * with a store item, which picks the guarantee, subscribes to its updates and draws the view. Each
 * later update event redraws it, and a tap builds the rules text from the same configuration.
 */
using EducationUI;

namespace StoreUI;

/// <summary>The number of chests until the next guaranteed reward. A tap shows the rules.</summary>
public partial class StoreGuaranteeNode
{
    private const int GearGuarantee = 1, WeaponGuarantee = 2;

    private StoreGuaranteeData guaranteeData = null!;

    /// <summary>Without the small rewards in between.</summary>
    private List<StoreGuaranteeRewardConfig> Prizes => guaranteeData.config.rewardList.FindAll(static one => one.showType != 1);

    public void reload(EducationNode educationNode, StoreItemData storeItemData)
    {
        Scope.Renew(educationNode);
        // An item without a guarantee hides the node, and no listener is added.
        Visible = storeItemData.guaranteeData != null;
        if (storeItemData.guaranteeData is not { } guarantee)
            return;

        guaranteeData = guarantee;
        Scope.Listen(educationNode.mainData, it => it.updateStoreGuaranteeEvent += onUpdateGuarantee);
        reloadView();
    }

    protected override void OnCreated() => Clicked.Add(onClickInfoBtn);

    private void onUpdateGuarantee(StoreGuaranteeData changed)
    {
        // The event is raised for any guarantee, so those of other chests are ignored.
        if (changed == guaranteeData)
            reloadView();
    }

    private void reloadView()
    {
        var drawn = guaranteeData.showPurchaseCount;
        // The comparison is strict: with stages 10 and 20, 10 drawn chests already point to 20.
        // Past the last prize, the last entry of the full list is used.
        var next = Prizes.Find(prize => prize.stage > drawn) ?? guaranteeData.config.rewardList[^1];
        itemNode.hideLabel.SelectedIndex = 1;
        // False sorts below true, so the first reward that is not a plain resource is shown. If
        // all are resources, the first one is.
        itemNode.reload(next.reward.MaxBy(static one => one.rewardType != SimpleRewardType.Resource)!);
        // The name comes from itemNode, so this has to follow its reload.
        var prize = StringConvert.colorString(itemNode.nameLabel.Text, "#FFA135");
        descLabel.Text = LocalizedUtils.Format(
            "已抽取{0}次，再抽取{1}次得{2}", drawn, IntConvert.colorString(next.stage - drawn, "#FFE08A"), prize);
        (progressBar.Max, progressBar.Value) = (next.stage, drawn);
        // The lock text exists only for systems unlocked by a stage; otherwise it is emptied.
        lockLabel.Text = guaranteeData.unlockSystemData?.config is { type: UnlockSystemType.Stage } unlock
            ? LocalizedUtils.Format("通过{0}关后\n每{1}抽获得{2}",
                IntConvert.colorString(unlock.stage), IntConvert.colorString(next.stage), prize)
            : "";
        isUnlock.SelectedIndex = guaranteeData.isUnlock ? 1 : 0;
    }

    private void onClickInfoBtn()
    {
        // The text names four separate prizes, so with fewer a tap does nothing.
        if (Prizes is not [var first, var second, var third, var fourth, ..])
            return;

        var config = guaranteeData.config;
        // The first and third prizes go into rule 1, the second and fourth into rule 2, and the
        // last stage into rule 3.
        var rules = LocalizedUtils.Format(
            "1.{0}开启进度分别达到{1}次、{3}次，可各获得1件随机4-5星{4}\n2.{0}开启进度达到{2}次、{5}次，可额外获得1件随机5星{4}\n3.累计开启次数达到{6}次后，会清空进度重新开始计数",
            LocalizedUtils.StringForKey(config.desc), first.stage, second.stage, third.stage,
            LocalizedUtils.StringForKey(config.contentDesc), fourth.stage, Prizes[^1].stage);
        // The switch binds tighter than the plus, so it selects only the fourth rule, which is
        // empty for other guarantees.
        StoreCounter.ShowRules(LocalizedUtils.StringForKey("系统规则"), rules + config.id switch
        {
            GearGuarantee => LocalizedUtils.StringForKey("\n4.每开启10次黄金装备宝箱，额外赠送1个指定武器类型的装备宝箱券（类型依次按刀/剑/拳/棍轮循）"),
            WeaponGuarantee => LocalizedUtils.StringForKey("\n4.每开启10次黄金武器宝箱，额外赠送1个指定武器类型的武器宝箱券（类型依次按刀/剑/拳/棍轮循）"),
            _ => "",
        });
    }
}
