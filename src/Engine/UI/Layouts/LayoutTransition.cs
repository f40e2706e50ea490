namespace Engine.UI.Layouts;

/// <summary>A timeline of an item.</summary>
public sealed class LayoutTransition
{
    public string Name = "";
    public bool AutoPlay;
    public int Times = 1;
    public float Delay;
    public List<LayoutStep> Steps = new();
    public int Line;
}

public enum LayoutStepKind : byte { Tween, Set, Hook, Sound, Shake, Play }

/// <summary>One change on a timeline.</summary>
public sealed class LayoutStep
{
    public const int Self = -1;

    public LayoutStepKind Kind;

    /// <summary>Index of the element that changes, or <see cref="Self"/> for the item.</summary>
    public int Target = Self;
    public LayoutProperty Property;
    public float At;
    public float Seconds;
    public LayoutEase Ease = LayoutEase.OutQuad;

    /// <summary>Null for the value that the element has when the step begins.</summary>
    public LayoutValue? From;
    public LayoutValue To;

    /// <summary>Names of the keyframes at its begin and end. Code runs actions at them and replaces their values.</summary>
    public string? Label, EndLabel;

    /// <summary>Name of the sound or the nested transition.</summary>
    public string Name = "";
}

public enum LayoutEase : byte
{
    Linear,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint,
    InSine, OutSine, InOutSine,
    InExpo, OutExpo, InOutExpo,
    InCirc, OutCirc, InOutCirc,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,
    InBounce, OutBounce, InOutBounce,
}
