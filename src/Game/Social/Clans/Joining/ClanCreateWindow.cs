using ClanUI;

namespace Game.Social;

/// <summary>Asks for a name and founds a clan. The player pays only when the server has accepted the name.</summary>
public sealed class ClanCreateWindow : BattleWindow<ClanCreateMainNode, ClanCreateNode>
{
    private int Price => educationData.clanData.config.create.count;

    private bool CanPay => educationData.resourceShowCount(Resource.Gem) >= Price;

    protected override void OnInit()
    {
        base.OnInit();
        var button = viewNode.createButton;
        (button.titleLabel.Text, button.iconLoader.Url) = ($"{Price}", Resource.getResourceIcon(Resource.Gem));
        button.Clicked.Add(Found);
        Scope.BindResource(Resource.Gem, () => button.isEnough.SelectedIndex = CanPay ? 1 : 0);
        Scope.Listen(HttpUtils.Instance?.clanCreateRequest, it => it.requestFailEvent += OnRefused);
        Scope.Listen(educationData.clanData, it => it.joinAction += _ => CloseBtnEvent()); // also if the answer was lost
    }

    private void Found()
    {
        var name = viewNode.nameNode.userNameLabel.Text.Trim();
        if (!CanPay)
            educationNode.ResourceNotEnough(Resource.Gem);
        else if (AccountRules.IsBlank(name))
            Toast.Show("门派名称不能为空");
        else if (AccountRules.HasBadWord(name))
            Toast.Show("请换一个合适的名称");
        else if (StringConvert.GetUTF8Length(name) > Clan.LongestName)
            Toast.Show("你输入的门派名称太长了");
        else
            Send(name);
    }

    /// <summary>Blocks the back key as well: he would not read why he was refused.</summary>
    private void Send(string name)
    {
        (Touchable, ProhibitAppQuit) = (false, true);
        educationData.FoundClan(name);
    }

    private void OnRefused(HttpRequest call)
    {
        (Touchable, ProhibitAppQuit) = (true, false);
        if (call.responseParam is { status: ClanErrorCode.ClanCreateFail, message: { Length: > 0 } reason })
            Toast.Show(reason);
        else
            ClanScreens.TellRefusal(call, ClanErrorCode.ClanCreateFail);
    }
}
