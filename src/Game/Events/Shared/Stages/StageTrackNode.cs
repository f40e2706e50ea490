using EducationUI;

namespace HDCommonUI;

/// <summary>The bar of an event's count, with a chest for each reward. It is laid out for three chests.</summary>
public sealed partial class StageTrackNode
{
    private const float FillDelay = 0.8f, FillTime = 0.3f;

    // The places of the start and of each chest on the bar.
    private static readonly float[] Places = [0, 0.4f, 0.7f, 1];

    private readonly List<StageChestNode> chests = [];
    private IReadOnlyList<StageMark> marks = [];
    private Func<int> count = static () => 0;
    private string title = "";

    /// <param name="title">Source text with a gap for the count.</param>
    /// <param name="markText">The same for the count under a chest.</param>
    public void reload(EducationNode educationNode, IReadOnlyList<StageMark> marks, Func<int> count, string title, string markText)
    {
        Scope.Renew(educationNode);
        (this.marks, this.count, this.title) = (marks, count, title);
        chests.ForEach(static chest => chest.Dispose());
        chests.Clear();
        foreach (var mark in marks)
        {
            var chest = StageChestNode.CreateInstance()!;
            AddChild(chest);
            chests.Add(chest);
            chest.Position = new(bar.X + bar.Width * PlaceOf(chests.Count) - chest.Width / 2, 0);
            chest.rank.SelectedIndex = Math.Min(chests.Count, chest.rank.PageCount) - 1;
            chest.countLabel.Text = LocalizedUtils.Format(markText, mark.Count);
            chest.reload(educationNode, mark);
        }

        ShowTitle();
        bar.Value = ValueOf(count());
    }

    /// <summary>Moves the bar after the count has grown, then lights the chest that it reaches.</summary>
    public void Advance() => Scope.After(FillDelay, () =>
    {
        ShowTitle();
        bar.AnimateTo(ValueOf(count()), FillTime);
        Scope.After(FillTime, () => chests.ForEach(static chest => chest.reloadView()));
    });

    private static float PlaceOf(int number) => Places[Math.Min(number, Places.Length - 1)];

    private void ShowTitle() => titleLabel.Text = LocalizedUtils.Format(title, count());

    private float ValueOf(int reached)
    {
        var (from, number) = (0, 1);
        foreach (var mark in marks)
        {
            if (reached < mark.Count)
                return float.Lerp(PlaceOf(number - 1), PlaceOf(number), (float)(reached - from) / (mark.Count - from));

            (from, number) = (mark.Count, number + 1);
        }

        return 1;
    }
}

/// <summary>A chest on the bar. A tap claims it when it is ready, and otherwise shows what is inside.</summary>
public sealed partial class StageChestNode
{
    private StageMark mark = null!;

    public void reload(EducationNode educationNode, StageMark mark)
    {
        this.mark = mark;
        rewardNode.reload(educationNode, mark.Reward);
        reloadView();
    }

    public void reloadView()
    {
        var before = status.SelectedIndex;
        status.SelectedIndex = mark.Status();
        if (before == 0 && status.SelectedIndex == 1)
            ready.Play();
    }

    protected override void OnCreated() => Clicked.Add(OnTap);

    private void OnTap()
    {
        if (mark.Claim() is { } given)
        {
            reloadView();
            PopupManager.Instance.ShowWindow(new RewardWindow(given));
        }
        else if (mark.Reward.count == 1)
        {
            PopupManager.Instance.ShowWindow(new ItemInfoWindow(mark.Reward[0]));
        }
        else
        {
            maskPage.SelectedIndex = 1 - maskPage.SelectedIndex;
            Parent!.AddChild(this); // in front of the other chests
        }
    }
}
