namespace Game.Meta;

/// <summary>A skill that a costume gives while it is worn. Its class decides what the numbers mean.</summary>
public sealed partial class VanityCapConfig : NSConfigObject
{
    [Read] public string? className { get; private set; }

    [Read] public int iconId { get; private set; }

    [Read] public string? desc { get; private set; }

    [Read] public float rate { get; private set; }

    [Read] public int count { get; private set; }

    [Read] public int count1 { get; private set; }

    [Read] public float mul { get; private set; }

    public string iconUrl => $"ui://EducationUI/VanityCap{iconId}";

    public string actualDesc => new DescObject(desc)
        .Percent("[rate]", () => rate)
        .Whole("[count]", () => count)
        .Whole("[count1]", () => count1)
        .Number("[mul]", () => mul)
        .getResult();
}
