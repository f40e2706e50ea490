namespace Bake.Checks;

/// <summary>Pictures, figures and classes that configuration names exist, in all modules.</summary>
internal sealed class NameRules : ContentRules
{
    /// <summary>What a live event has by the number in its "bannerBg".</summary>
    private static readonly string[] EventPictures = ["ui://HDCommonUI/Banner", "ui://HDCommonUI/Bg", "ui://EventIconUI/Emblem"];

    protected override void Check()
    {
        var figures = Tables.Folder.Files("skeletons", "*.skeleton.json")
            .Select(file => Path.GetFileName(file)[..^".skeleton.json".Length]).ToHashSet();

        foreach (var (key, at) in Tables.Everything.Where(entry => entry.At.IsText && entry.At.AsText() != ""))
        {
            var name = at.AsText();
            if (name.StartsWith("ui://") && !Tables.HasPicture(name))
                Refuse(at, $"nobody has drawn {name}");
            else if (key is "sa" or "prepareSa" && !figures.Contains(name))
                Refuse(at, $"there is no figure '{name}'");
            else if (key is "class" or "className")
                Class<object>(name, at);
        }

        NeedPictures("object.config.*.url"); // also of rows that are not written but follow from other tables
        foreach (var (_, at) in Tables.Everything.Where(entry => entry.Name == "bannerBg"))
        {
            foreach (var missing in EventPictures.Select(picture => picture + at.AsWhole()).Where(picture => !Tables.HasPicture(picture)))
                Refuse(at, $"nobody has drawn {missing}");
        }
    }
}
