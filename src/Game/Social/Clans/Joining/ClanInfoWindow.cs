using ClanUI;
using Messages;

namespace Game.Social;

/// <summary>Describes another clan, with the button to apply for a player who has none.</summary>
public sealed class ClanInfoWindow(ClanModel clanModel) : BattleWindow<ClanInfoMainNode, ClanInfoNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var isApply = educationData.applyClanRequest.GetValueOrDefault(clanModel.Id);
        viewNode.status.SelectedPage = educationData.clanData.hasClan ? "member" : isApply ? "applying" : "normal";
        viewNode.okBtn.Clicked.Add(Apply);
        viewNode.topNode.reload(educationData, clanModel);
        viewNode.memList.Fill(clanModel.Mems.OrderBy(static member => member.Role),
            (ClanMemCellNode row, ClanMemModel member) => row.reload(educationData, member, clanModel, null));
        Scope.HearCall(HttpUtils.Instance?.clanApplyJoinRequest, OnAnswered, OnAnswered);
    }

    private void Apply()
    {
        (viewNode.status.SelectedPage, viewNode.closeButton.Touchable) = ("applying", false);
        educationData.addApplyJoinRequest(clanModel.Id);
    }

    private void OnAnswered(ClanApplyJoinHttpRequest call)
    {
        if (call.body.Data.Id != clanModel.Id)
            return; // he had left that clan's window before it was answered

        if (call.responseParam is { isSucc: true } or { status: ClanErrorCode.AlreadyApplied })
        {
            Toast.Show("已提交申请！请耐心等待门派掌门批准");
            CloseBtnEvent();
            return;
        }

        Toast.Show("申请失败！");
        (viewNode.status.SelectedPage, viewNode.closeButton.Touchable) = ("normal", true);
    }
}
