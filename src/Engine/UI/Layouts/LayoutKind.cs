namespace Engine.UI.Layouts;

/// <summary>What an item or an element of a screen is.</summary>
public enum LayoutKind : byte
{
    Component,
    Button,
    Label,
    ProgressBar,
    ComboBox,
    List,
    Image,
    Loader,
    Text,
    RichText,
    Input,
    Graph,
    Movie,
    Group,

    /// <summary>A font whose letters are pictures. Only an item, never an element.</summary>
    Font,
}
