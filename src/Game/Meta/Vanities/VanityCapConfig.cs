namespace Game.Meta;

/// <summary>A skill that a costume gives while it is worn. Its class decides what the numbers mean.</summary>
public sealed class VanityCapConfig : NSConfigObject
{
    public string? className { get; private set; }

    public int iconId { get; private set; }

    public string? desc { get; private set; }

    public float rate { get; private set; }

    public int count { get; private set; }

    public int count1 { get; private set; }

    public float mul { get; private set; }

    public string iconUrl => $"ui://EducationUI/VanityCap{iconId}";

    public string actualDesc => new DescObject(desc)
        .Percent("[rate]", () => rate)
        .Whole("[count]", () => count)
        .Whole("[count1]", () => count1)
        .Number("[mul]", () => mul)
        .getResult();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        className = parameters.stringValue("className", null);
        iconId = parameters.intValue("iconId");
        desc = parameters.stringValue("desc", null);
        rate = parameters.floatValue("rate");
        count = parameters.intValue("count");
        count1 = parameters.intValue("count1");
        mul = parameters.floatValue("mul");
    }
}
