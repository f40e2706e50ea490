using Messages;

namespace RankUI;

/// <summary>A player on a board. A tap opens his card.</summary>
public partial class RankCellNode
{
    public RankGetUserModel? model { get; private set; }

    /// <param name="inRank1">Among the best, where the first three have medals.</param>
    public void reload(EducationData educationData, RankGetUserModel o, bool inRank1)
    {
        model = o;
        var player = ListedPlayer.Of(o, educationData);
        rankNode.reload(o.Data.No, withMedal: inRank1);
        type.SelectedPage = inRank1 ? (o.Data.No <= RankMedalCellNode.Medals ? "yellow1" : "yellow2")
            : player.IsMe ? "blue2" : "blue1";
        myRank.SelectedIndex = player.IsMe ? 1 : 0;
        scoreLabel.Text = LocalizedUtils.Format("{0:0}分", o.Data.Count);
        player.ShowIn(userName, avatarNode, titleNode, hasTitle);
    }

    protected override void OnCreated() => Clicked.Add(OpenCard);

    private void OpenCard()
    {
        if (model != null)
            PopupManager.Instance.ShowWindow(new RankPlayerWindow(model, model.Data.Text));
    }
}

/// <summary>A place: gold, silver, bronze, or a plain number.</summary>
public partial class RankMedalCellNode
{
    public const int Medals = 3;

    public void reload(int no, bool withMedal = true) =>
        (Text, status.SelectedIndex) = ($"{no}", withMedal && no is >= 1 and <= Medals ? no - 1 : Medals);
}
