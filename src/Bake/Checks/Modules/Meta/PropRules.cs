namespace Bake.Checks;

/// <summary>A prop is worth something, and has a name and a picture.</summary>
internal sealed class PropRules : ContentRules
{
    protected override void Check()
    {
        Need("prop.config.*.type", "prop.config.*.count");
        var named = Tables.Named("object.config.*.key").Select(row => row.Name).ToHashSet();
        foreach (var (id, at) in Tables.Rows("prop.config").Where(prop => !named.Contains($"prop{prop.Name}")))
            Refuse(at, $"there is no 'prop{id}' in object.config");
    }
}
