using ClanUI;

namespace Game.Social;

/// <summary>The player chooses a piece of armour and requests its chips from his clan.</summary>
/// <param name="callBack">Called when the request is accepted.</param>
public sealed class ClanDonateWindow(Action? callBack) : BattleWindow<ClanDonateMainNode, ClanDonateNode>
{
    private EquipmentData? equipmentData;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.handbookNode.reload(educationNode, selectEquipmentData);
        viewNode.confirmBtn.Clicked.Add(okBtnEvent);
        viewNode.infoBtn.Clicked.Add(infoBtnEvent);
        Scope.HearCall(HttpUtils.Instance?.clanAddDonateRequest, _ =>
        {
            CloseBtnEvent();
            callBack?.Invoke();
        }, call =>
        {
            Touchable = true;
            ClanScreens.TellRefusal(call, ClanErrorCode.ClanAddDonateFail);
        });
    }

    private static void infoBtnEvent() => ClanScreens.ShowRules(LocalizedUtils.StringForKey("捐赠规则"), LocalizedUtils.StringForKey(
        "1.只能请求自己已获得过碎片或整件的防具，发起后需要等待24小时才可发起下一次请求\n2.请求持续24小时，期间每位盟友可以向你捐献1个碎片，最多可收到5个碎片\n3.门派中，每人每天最多可捐献15次，对同一个请求只可捐献1次"));

    private void selectEquipmentData(EquipmentData piece)
    {
        equipmentData = piece;
        viewNode.weaponItemNode.reload(piece);
        (viewNode.nameLabel.Text, viewNode.selected.SelectedIndex) = (piece.name, 1);
    }

    private void okBtnEvent()
    {
        if (equipmentData == null)
            return;

        var donate = educationData.clanData.donate;
        if (!donate.canDonate)
        {
            Toast.Show(LocalizedUtils.Format("你今日已请求过装备碎片捐赠！{0}后再来吧～",
                DateTimeFormatter.Default2Unit.GetFormatString(donate.donateTime - NTPManager.Instance.time)));
            return;
        }

        Touchable = false;
        HttpUtils.Instance?.clanAddDonateRequest.request(equipmentData.id);
    }
}
