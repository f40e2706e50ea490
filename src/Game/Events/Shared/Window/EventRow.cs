namespace Game.Events;

/// <summary>A row of a list whose rows are of several kinds.</summary>
public sealed record EventRow(string Url, Action<UIObject> Show)
{
    private const string Slide = "Slide";
    private const float SlideTime = 0.25f;

    /// <summary>What the row tells of, such as a task. When the list is filled again, the row slides there from its former place.</summary>
    public object? Subject { get; init; }

    /// <summary>If the package of the item is missing, the list shows a frame instead, and there is nothing to fill.</summary>
    public static EventRow Of<TRow>(string url, Action<TRow> show) where TRow : UIObject => new(url, row =>
    {
        if (row is TRow known)
            show(known);
    });

    /// <param name="sentence">Source text that is translated when shown.</param>
    public static EventRow Heading(string sentence, bool isOnPaper = false) =>
        Of<HDCommonUI.HDTaskTitleLabel>(HDCommonUI.HDTaskTitleLabel.URL, label =>
        {
            label.ground.SelectedPage = isOnPaper ? "paper" : "cloth";
            label.Text = LocalizedUtils.StringForKey(sentence);
        });

    /// <summary>The button over a list in which several rewards wait.</summary>
    /// <param name="claim">Gets the button.</param>
    public static EventRow ClaimAll(Action<UIObject> claim) => Of<HDCommonUI.ClaimAllRow>(HDCommonUI.ClaimAllRow.URL, row =>
    {
        row.Scope.Renew(EducationUI.EducationNode.Instance!);
        row.Scope.On(row.btn.Clicked, () => claim(row.btn));
    });

    public static void Fill(UIList list, IReadOnlyList<EventRow> rows)
    {
        var before = PlacesOf(list);
        list.ChooseItem = index => rows[index].Url;
        list.Fill(rows, (UIObject shown, EventRow row) => row.Show(shown));
        list.Data = rows;
        if (before.Count == 0)
            return;

        list.LayoutNow();
        foreach (var (index, row) in rows.Index())
        {
            if (row.Subject != null && before.TryGetValue(row.Subject, out var place) && list.GetItem(index) is { } shown)
                MoveFrom(place, shown);
        }
    }

    /// <summary>Where the rows stand that have a subject. Those that are still on their way arrive at once.</summary>
    private static Dictionary<object, float> PlacesOf(UIList list)
    {
        Dictionary<object, float> places = [];
        foreach (var (index, row) in (list.Data as IReadOnlyList<EventRow> ?? []).Index())
        {
            if (row.Subject == null || list.GetItem(index) is not { } shown)
                continue;

            UIAction.stopActionByTag(shown, Slide, complete: true);
            places[row.Subject] = shown.Y;
        }

        return places;
    }

    private static void MoveFrom(float place, UIObject row)
    {
        var end = row.Y;
        if (place == end)
            return;

        var fallsBehind = end - place > 2 * row.Height; // it would cross the others, so it fades in at its new place
        if (fallsBehind)
            row.Alpha = 0;
        else
            row.Y = place;
        var move = fallsBehind ? UITweenConvert.fadeTo(row, 1, SlideTime) : UITweenConvert.moveYTo(row, end, SlideTime);
        move.Tag = Slide;
    }
}
