namespace Game.UI;

partial class CCLabelTTF
{
    /// <summary>The factor by which letters are drawn larger than the given size.</summary>
    private const int Enlargement = 5;

    public string str
    {
        get => mesh.Text;
        set => mesh.Text = value;
    }

    public string fontName
    {
        get => mesh.Font;
        set => mesh.Font = value;
    }

    /// <summary>Returns five times the value that was set.</summary>
    public int fontSize
    {
        get => (int)mesh.FontSize;
        set => mesh.FontSize = value * Enlargement;
    }

    public static CCLabelTTF label(string s, string fontName, int fontSize) => label<CCLabelTTF>(s, fontName, fontSize);

    /// <param name="name">The recycler's bin for that kind.</param>
    public static T label<T>(string s, string fontName, int fontSize, string name = "Label") where T : CCLabelTTF, new()
    {
        var made = Spawn<T>(name);
        made.str = s;
        made.fontName = fontName;
        made.fontSize = fontSize;
        return made;
    }
}
