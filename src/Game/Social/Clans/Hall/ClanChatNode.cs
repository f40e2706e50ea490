using Messages;

namespace ClanUI;

/// <summary>The foot of the hall, where members ask for chips and give them.</summary>
// TODO: chat - the messages; requests for chips are rows among them
public partial class ClanChatNode
{
    protected override void OnCreated()
    {
        donateBtn.Clicked.Add(() => PopupManager.Instance.ShowWindow(new ClanDonateWindow(() => status.SelectedPage = "full")));
        requestsBtn.Clicked.Add(() => status.SelectedIndex = 1 - status.SelectedIndex);
        fullBg.Clicked.Add(() => status.SelectedPage = "bottom");
    }

    public void reload(EducationData educationData, ClanData clanData)
    {
        Scope.Renew(educationData.mainNode);
        Scope.Listen(clanData, it => it.updateAction += _ => ShowRequests());
        Scope.Listen(educationData, it =>
        {
            it.donateAddSuccAction += ShowRequests;
            it.donateUpdateSuccAction += _ => ShowRequests();
        });
        ShowRequests();

        void ShowRequests()
        {
            requestsBtn.Text = LocalizedUtils.Format("盟友的请求({0})", clanData.donateModels.Count);
            msgList.Fill(clanData.donateModels.Values.OrderBy(static request => request.DonateId),
                (ClanChatDonoteCellNode row, ClanDonateModel request) => row.reload(educationData, request));
        }
    }
}
