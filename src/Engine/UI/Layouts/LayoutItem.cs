namespace Engine.UI.Layouts;

/// <summary>A definition in a package: a screen, cell, button, animated picture or picture font.</summary>
public sealed class LayoutItem
{
    public string Name = "";

    /// <summary>The second half of its address: "ui://" + id of the package + this.</summary>
    public string Id = "";

    public LayoutKind Kind;

    /// <summary>Only the sizes are set: numbers, or sizes of children that the item adapts to.</summary>
    public LayoutAxis Horizontal, Vertical;

    public List<LayoutSetting> Settings = new();
    public List<LayoutController> Controllers = new();

    /// <summary>The children in drawing order. Groups stand after the elements that they hold.</summary>
    public List<LayoutElement> Elements = new();
    public List<LayoutTransition> Transitions = new();

    /// <summary>The pictures of an animation or of a font's letters, in order.</summary>
    public string[] Frames = Array.Empty<string>();
    public string Characters = "";
    public float FramesPerSecond = 12;

    /// <summary>False for a part that is written in place without a name: it gets no class of its own.</summary>
    public bool HasClass = true;

    public string File = "";
    public int Line;

    public LayoutSetting? Find(LayoutProperty property) => LayoutElement.Find(Settings, property);
}

/// <summary>A child of an item.</summary>
public sealed class LayoutElement
{
    public const int NoGroup = -1;

    public LayoutKind Kind;
    public string Name = "";

    /// <summary>Address of the nested item, for components of all kinds. Pictures have theirs among the settings.</summary>
    public string? Item;

    public LayoutAxis Horizontal, Vertical;

    /// <summary>Index of the row, column, grid or group that it belongs to.</summary>
    public int Group = NoGroup;

    public List<LayoutSetting> Settings = new();
    public LayoutCondition? Shown;
    public List<LayoutBinding> Bindings = new();

    /// <summary>The fixed cells of a list.</summary>
    public List<LayoutElement> Cells = new();

    public int Line;

    public LayoutSetting? Find(LayoutProperty property) => Find(Settings, property);

    internal static LayoutSetting? Find(List<LayoutSetting> settings, LayoutProperty property)
    {
        foreach (var setting in settings)
        {
            if (setting.Property == property)
                return setting;
        }

        return null;
    }
}

public sealed class LayoutController
{
    public string Name = "";
    public string[] Pages = Array.Empty<string>();
    public int Initial;
    public int Line;
}

/// <summary>The pages on which an element is shown: of one controller, or of two combined with "and" or "or".</summary>
public sealed class LayoutCondition
{
    public int Controller;
    public int[] Pages = Array.Empty<int>();
    public int SecondController = -1;
    public int[] SecondPages = Array.Empty<int>();
    public bool Both;
}

/// <summary>One property of an element that differs from page to page of a controller.</summary>
public sealed class LayoutBinding
{
    public int Controller;
    public LayoutProperty Property;

    /// <summary>One value for each page; null where the basic value holds. Positions and sizes stand in <see cref="Places"/>.</summary>
    public LayoutValue?[] Values = Array.Empty<LayoutValue?>();
    public LayoutPlace?[] Places = Array.Empty<LayoutPlace?>();

    public float TweenSeconds;
    public float TweenDelay;
    public LayoutEase Ease = LayoutEase.OutQuad;
}

/// <summary>The position of an element on one page.</summary>
public sealed class LayoutPlace
{
    public LayoutAxis Horizontal, Vertical;
}
