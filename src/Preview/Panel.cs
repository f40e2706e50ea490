/*
 * Writes rows of tappable texts onto one sheet above the item, with a cursor that Say advances and
 * EndLine moves to the next row. Texts that stand for a state are also put into marks with a
 * condition, and Mark recolours them every frame. The constructor does all the layout, so a
 * changed item needs a new panel, and the old one must be disposed to end its frame callback.
 */
using System.Numerics;
using Engine;
using Engine.UI;

namespace Preview;

/// <summary>Lies over the item: its pages to turn, its transitions to play, the steps to take, and what is wrong.</summary>
internal sealed class Panel : IDisposable
{
    private const float Line = 56;

    private static readonly Color Plain = Color.Parse("FBF4E4");
    private static readonly Color Chosen = Color.Parse("F0C659");
    private static readonly Color Wrong = Color.Parse("FF9A86");

    private readonly UIComponent sheet = new() { Name = "preview", SortingOrder = 1_000_000, Opaque = false };
    private readonly List<(TextField Text, Func<bool> IsChosen)> marks = [];
    private Vector2 next = new(24, 24);

    public Panel(Stage stage, IEnumerable<string> mistakes)
    {
        // Added first to lie behind the texts, but drawn last, when the height is known.
        var ground = new Graph();
        sheet.AddChild(ground);
        foreach (var mistake in mistakes.Take(20))
            Say(mistake, Wrong);

        foreach (var controller in stage.Controllers)
        {
            Say(controller.Name, Plain, endsLine: false);
            for (var page = 0; page < controller.PageCount; page++)
                Offer(controller, page);
            EndLine();
        }

        foreach (var transition in stage.Transitions)
        {
            Say("▶ " + transition.Name, Plain, endsLine: false).Clicked.Add(() => transition.Play());
            marks.Add((Last, () => transition.Playing));
        }

        EndLine();
        for (var i = 0; i < (stage.Screen?.Steps.Count ?? 0); i++)
        {
            // A copy for the closure: all closures would share i, which ends at the step count.
            var number = i;
            var text = Say($"{i + 1}. {stage.Screen!.Steps[i].Name}", Plain);
            text.Clicked.Add(stage.WantStep);
            // After two steps the first two lines are lit, as 2 > 0 and 2 > 1.
            marks.Add((text, () => stage.StepsDone > number));
        }

        sheet.SetSize(UIRoot.Instance.Width, next.Y + 16);
        ground.DrawRect(sheet.Width, sheet.Height, 0, Color.Clear, Color.Parse("1A1614D8"));
        // The cursor is still at its starting height if nothing was written, and an empty panel
        // stays hidden.
        sheet.Visible = next.Y > 24;
        UIRoot.Instance.AddChild(sheet);
        UITimers.AddFrame(Mark);
    }

    private TextField Last { get; set; } = null!;

    public bool Visible
    {
        get => sheet.Visible;
        set => sheet.Visible = value;
    }

    public void Dispose()
    {
        UITimers.Remove(Mark);
        sheet.Dispose();
    }

    private void Offer(Controller controller, int page)
    {
        var name = controller.Pages[page];
        // A page without a name shows its index, such as (0).
        Say(name.Length > 0 ? name : $"({page})", Plain, endsLine: false).Clicked.Add(() => controller.SelectedIndex = page);
        marks.Add((Last, () => controller.SelectedIndex == page));
    }

    private void Mark()
    {
        foreach (var (text, isChosen) in marks)
            text.Color = isChosen() ? Chosen : Plain;
    }

    private TextField Say(string text, Color color, bool endsLine = true)
    {
        // Escaped, so that markup characters in a mistake or name appear as written. The text is
        // set before its width is used for wrapping.
        Last = new TextField { FontSize = 36, Color = color, AutoSize = AutoSize.Both, Text = Markup.Escape(text) };
        // A text wider than the screen still gets placed, alone at the start of a row.
        if (next.X > 24 && next.X + Last.Width > UIRoot.Instance.Width)
            EndLine();
        Last.Position = next;
        sheet.AddChild(Last);
        next.X += Last.Width + 40;
        if (endsLine)
            EndLine();
        return Last;
    }

    private void EndLine()
    {
        // Does nothing on an empty row, so repeated calls leave no gaps. After one text 100 wide
        // the cursor goes from (164, 24) to (24, 80).
        if (next.X > 24)
            next = new Vector2(24, next.Y + Line);
    }
}
