using Messages;

namespace ClanUI;

public partial class ClanCellNode
{
    private ClanModel model = null!;

    protected override void OnCreated() => Clicked.Add(onClickEvent);

    public void reload(ClanModel model, EducationData educationData)
    {
        this.model = model;
        nameLabel.Text = Markup.Escape(model.Name);
        memberNumsLabel.Text = $"{model.Mems.Count}/{Clan.MaxCount}";
        timeLabel.Text = LocalizedUtils.Format("{0}级", educationData.clanData.getExpObjByExp(model.Exp).level);
    }

    private void onClickEvent() => PopupManager.Instance.ShowWindow(new ClanInfoWindow(model));
}
