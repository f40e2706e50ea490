using Bake.Configs;
using Game.Data;

namespace Bake.Tests.Configs;

public sealed class JoinTests : IDisposable
{
    private readonly ContentExample content = new();

    public void Dispose() => content.Dispose();

    [Fact]
    public void Many_people_add_to_one_module()
    {
        content.With("config/object/gold.json", """{ "config": [{ "key": "gold", "title": "金币" }] }""")
            .With("config/object/gem.json", """{ "config": [{ "key": "gem", "title": "宝石" }] }""")
            .With("config/object.json", """{ "config": [{ "key": "exp" }] }""");
        var job = content.Job();
        new ConfigKind().Make("config/object", job);
        Assert.Empty(job.Mistakes);
        var file = Assert.Single(job.Assets);
        Assert.Equal("object.bytes", file.Name);
        Assert.Equal(["exp", "gem", "gold"], ObjectConfigRoot.Parser.ParseFrom(file.Bytes).Config.Select(row => row.Key));
    }
}
