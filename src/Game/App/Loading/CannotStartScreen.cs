/*
 * Fills the screen with a notice built from plain boxes and text fields, and offers a button that
 * quits. The static methods choose heading, advice and path for damaged content, a save from a
 * newer version or an unusable profile folder, and the private constructor lays them out. Heading
 * and advice have fixed positions, while the path and the button follow the measured height of the
 * text above them.
 */
namespace Game.App;

/// <summary>
/// Tells the player why the game can't start, and which file or folder is the cause. Since any of the game's files may be damaged, this
/// screen uses no layout, picture or translated text.
/// </summary>
public sealed class CannotStartScreen : UIComponent
{
    private const float Margin = 150;

    private static readonly Color Paper = Color.Parse("#FBF4E4"), Ink = Color.Parse("#1A1614"), Seal = Color.Parse("#C8321F");

    private CannotStartScreen(string heading, string whatToDo, string file)
    {
        Size = UIRoot.Instance.Size;
        AddBox(Size, Paper);
        AddText(heading, 880, 88, Ink).Font = "serif";
        var advice = AddText(whatToDo, 1060, 52, Ink);
        // An advice 120 high ends at 1180, so the path starts at 1244. It is escaped because a
        // folder name may contain characters that would be read as markup.
        var path = AddText(Markup.Escape(file), advice.Y + advice.Height + 64, 44, Seal);

        var quit = AddBox(new Vector2(520, 144), Seal);
        quit.Name = "quitBtn";
        quit.SetPosition((Width - quit.Width) / 2, path.Y + path.Height + 120);
        quit.Clicked.Add(GameLoop.Quit);
        // The title lies on top of the button as a sibling, not inside it. AddText makes it
        // untouchable, so that it doesn't take the button's clicks.
        var title = AddText("離開遊戲", 0, 56, Paper);
        title.Y = quit.Y + (quit.Height - title.Height) / 2;
    }

    public static CannotStartScreen ForContent(string file) =>
        new("遊戲檔案已損壞", "以下檔案遺失或已損壞，請重新安裝遊戲。\n您的存檔沒有受到影響。", file);

    public static CannotStartScreen ForNewerSave(string folder, string version) =>
        new("請先更新遊戲", $"這份存檔來自較新的遊戲（版本 {version}）。\n請用新版本開啟，您的存檔沒有受到影響。", folder);

    public static CannotStartScreen ForProfile(string folder, DiskTrouble trouble) => new("無法開啟存檔", trouble switch
    {
        DiskTrouble.ReadOnly => "存檔資料夾無法寫入。\n請檢查它的權限後重新開啟遊戲。",
        DiskTrouble.Full => "磁碟空間不足。\n請騰出一些空間後重新開啟遊戲。",
        DiskTrouble.InUse => "另一個遊戲正在使用這份存檔。\n請先關閉它，再重新開啟遊戲。",
        _ => "請檢查以下資料夾後重新開啟遊戲。",
    }, folder);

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
