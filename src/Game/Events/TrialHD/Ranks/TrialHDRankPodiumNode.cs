using Messages;

namespace TrialHDUI;

/// <summary>One of the first three players. A tap opens his card.</summary>
public sealed partial class TrialHDRankPodiumNode
{
    private RankGetUserModel? model;

    /// <param name="no">The place, which may be empty.</param>
    public void reload(EducationData mainData, RankGetUserModel? model, int no)
    {
        this.model = model;
        isEmpty.SelectedIndex = model == null ? 1 : 0;
        if (model == null)
            return;

        var player = ListedPlayer.Of(model, mainData);
        myRank.SelectedIndex = player.IsMe ? 1 : 0;
        rankNode.reload(no);
        scoreLabel.Text = LocalizedUtils.Format("{0}分", ObjectConvert.toMPString(model.Data.Count));
        player.ShowIn(userName, avatarNode, titleNode, hasTitle);
    }

    protected override void OnCreated() => Clicked.Add(() =>
    {
        if (model != null)
            PopupManager.Instance.ShowWindow(new RankPlayerWindow(model, model.Data.Text));
    });
}
