using Messages;

namespace RankUI;

/// <summary>A player on a board. A tap opens his card.</summary>
public partial class RankCellNode
{
    public RankGetUserModel? model { get; private set; }

    /// <param name="inRank1">Whether it is in the list of the best, where the first three have medals.</param>
    /// <param name="unit">The format around a shortened score; null shows the full points.</param>
    public void reload(EducationData educationData, RankGetUserModel o, bool inRank1, string? unit = null)
    {
        model = o;
        var player = ListedPlayer.Of(o, educationData);
        rankNode.reload(o.Data.No, withMedal: inRank1);
        type.SelectedPage = inRank1 ? (o.Data.No <= RankMedalCellNode.Medals ? "yellow1" : "yellow2")
            : player.IsMe ? "blue2" : "blue1";
        myRank.SelectedIndex = player.IsMe ? 1 : 0;
        scoreLabel.Text = unit == null ? LocalizedUtils.Format("{0:0}分", o.Data.Count) : Short(o.Data.Count, unit);
        player.ShowIn(userName, avatarNode, titleNode, hasTitle);
    }

    /// <summary>The player's own row, apart from the list. Without a place it shows "-"; a tap does nothing.</summary>
    public void ShowOwn(EducationData educationData, int no, double score, string unit)
    {
        ShowPlayer(ListedPlayer.Own(educationData), no, Short(score, unit));
        if (no < 1)
            rankNode.Text = "-";
    }

    /// <summary>A row with place and score from the caller, for lists other than the boards' own. A tap does nothing.</summary>
    public void ShowPlayer(ListedPlayer player, int no, string score)
    {
        model = null;
        rankNode.reload(no);
        type.SelectedPage = player.IsMe ? "blue2" : no <= RankMedalCellNode.Medals ? "yellow1" : "yellow2";
        myRank.SelectedIndex = player.IsMe ? 1 : 0;
        scoreLabel.Text = score;
        player.ShowIn(userName, avatarNode, titleNode, hasTitle);
    }

    protected override void OnCreated() => Clicked.Add(OpenCard);

    private static string Short(double score, string unit) => LocalizedUtils.Format(unit, ObjectConvert.toMPString(score));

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
