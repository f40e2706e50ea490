using ClanUI;
using Messages;

namespace Game.Social;

/// <summary>Fills a list with recommended clans, or with the clan whose number was typed.</summary>
public sealed class ClanFinder(TextInput input, UIList list, TextField hint, UIObject emptyPicture)
{
    private const int NumberLength = 9;

    public static void Recommend() => HttpUtils.Instance?.clanSearchRequest.request(ClanSearchType.Recommend, -1, "");

    public void Listen(Scope scope, EducationData hub) =>
        scope.HearCall(
            HttpUtils.Instance?.clanSearchRequest, call => Show(hub, call.answer.Datas, (ClanSearchType)call.body.Type),
            call => ClanScreens.TellRefusal(call, ClanErrorCode.ClanSearchFail));

    public void SearchByNumber()
    {
        if (input.Text == "")
            Toast.Show("该门派编号不存在，请确认是否填写有误");
        else if (input.Text.Length != NumberLength)
            Toast.Show("请输入9位数字门派编号");
        else
            HttpUtils.Instance?.clanSearchRequest.request(ClanSearchType.Id, int.TryParse(input.Text, out var id) ? id : 0, "");
    }

    public void Show(EducationData hub, IList<ClanModel> models, ClanSearchType searchType)
    {
        list.Fill(models, (ClanCellNode row, ClanModel clan) => row.reload(clan, hub));
        list.ShowFoot(emptyPicture);
        emptyPicture.Visible |= models.Count == 0;
        hint.Text = models.Count > 0 ? ""
            : searchType == ClanSearchType.Id ? LocalizedUtils.StringForKey("没有查询到指定门派，请重新查询")
            : LocalizedUtils.StringForKey("当前门派稀少，速速创建门派吧");
    }
}
