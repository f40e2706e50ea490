namespace Bake.Checks;

/// <summary>Pictures, figures and classes that configuration names exist, in all modules.</summary>
internal sealed class NameRules : ContentRules
{
    protected override void Check()
    {
        var drawn = Tables.Folder.Files("art", "*.svg", deep: true).Select(file => "ui://" + file["art/".Length..^".svg".Length])
            .ToHashSet();
        var figures = Tables.Folder.Files("skeletons", "*.skeleton.json")
            .Select(file => Path.GetFileName(file)[..^".skeleton.json".Length]).ToHashSet();

        foreach (var (key, at) in Tables.Everything.Where(entry => entry.At.IsText && entry.At.AsText() != ""))
        {
            var name = at.AsText();
            if (name.StartsWith("ui://") && !drawn.Contains(name))
                Refuse(at, $"nobody has drawn {name}");
            else if (key is "sa" or "prepareSa" && !figures.Contains(name))
                Refuse(at, $"there is no figure '{name}'");
            else if (key is "class" or "className")
                Class<object>(name, at);
        }
    }
}
