/*
 * Shows a full-screen notice that names one damaged file and leaves the player only a button to
 * quit. The constructor does all the work with AddBox and AddText, placing each part by the
 * measured height of the one above.
 */
namespace Game.App;

/// <summary>
/// Tells the player which of the game's files is damaged. Any of them may be, so this screen has no layout, picture or translated
/// text.
/// </summary>
internal sealed class DamagedContentScreen : UIComponent
{
    private const float Margin = 150;

    private static readonly Color Paper = Color.Parse("#FBF4E4"), Ink = Color.Parse("#1A1614"), Seal = Color.Parse("#C8321F");

    public DamagedContentScreen(string file)
    {
        Size = UIRoot.Instance.Size;
        AddBox(Size, Paper);
        AddText("遊戲檔案已損壞", 880, 88, Ink).Font = "serif";
        var advice = AddText("以下檔案遺失或已損壞，請重新安裝遊戲。\n您的存檔沒有受到影響。", 1060, 52, Ink);
        // Set below the advice by its real height, since the fields grow with their text: an
        // advice 130 high puts the path at 1254.
        var path = AddText(Markup.Escape(file), advice.Y + advice.Height + 64, 44, Seal);

        var quit = AddBox(new Vector2(520, 144), Seal);
        quit.Name = "quitBtn";
        quit.SetPosition((Width - quit.Width) / 2, path.Y + path.Height + 120);
        quit.Clicked.Add(GameLoop.Quit);
        // Width 0 isn't meant here: the second argument is the vertical position, a placeholder
        // until the height is known and the title can be centred on the button.
        var title = AddText("離開遊戲", 0, 56, Paper);
        title.Y = quit.Y + (quit.Height - title.Height) / 2;
    }

    private Graph AddBox(Vector2 size, Color color)
    {
        var box = new Graph();
        box.DrawRect(size.X, size.Y, 0, Color.Clear, color);
        AddChild(box);
        return box;
    }

    private TextField AddText(string text, float y, float fontSize, Color color)
    {
        var field = new TextField
        {
            AutoSize = AutoSize.Height, Width = Width - 2 * Margin, Align = Align.Center, FontSize = fontSize, Color = color,
            Touchable = false, Text = text,
        };
        field.SetPosition(Margin, y);
        AddChild(field);
        return field;
    }
}
