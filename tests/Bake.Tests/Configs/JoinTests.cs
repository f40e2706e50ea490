/*
 * Calls ConfigKind.Make on its own, without a Baker, to see how several files become one
 * configuration asset. The job finds the files in the temporary content folder and collects the
 * assets and mistakes that the tests then look at. Modules are asked for by bare name, such as
 * config/trial12, wherever their files lie below config.
 */
using System.Text;
using Bake.Configs;
using Engine;
using Game.Data;

namespace Bake.Tests.Configs;

public sealed class JoinTests : IDisposable
{
    private readonly ContentExample content = new();

    public void Dispose() => content.Dispose();

    [Fact]
    public void Many_people_add_to_one_module()
    {
        // The rows of object.json come first, then those of the folder by file name, so gem
        // precedes gold although gold was written first.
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

    [Fact]
    public void Equipment_and_books_are_objects_without_a_row_of_their_own()
    {
        // Equipment 17000 has a row of its own, which stays as written, with fid 0 and no url.
        // Equipment 2600 and book 7 have none, so their key, fid, title and url are made from
        // their number and name.
        content.With("config/equipment/weapons.json", """{ "config": { "2600": { "name": "沈一笔" }, "17000": { "name": "全能心得" } } }""")
            .With("config/book.json", """{ "config": { "7": { "name": "影子先走" } } }""")
            .With("config/object.json", """{ "config": [{ "key": "equipment17000", "title": "心得" }] }""");
        var job = content.Job();
        new ConfigKind().Make("config/object", job);

        Assert.Empty(job.Mistakes);
        Assert.Equal(
            [("equipment17000", 0, "心得", ""), ("equipment2600", 2600, "沈一笔", "ui://EquipmentSkillUI/EquipIcon2600"),
                ("book7", 7, "影子先走", "ui://BookUI/Emblem7")],
            ObjectConfigRoot.Parser.ParseFrom(Assert.Single(job.Assets).Bytes).Config.Select(row => (row.Key, row.Fid, row.Title, row.Url)));
    }

    [Fact]
    public void A_module_that_is_like_another_one_only_says_what_differs()
    {
        // A field that is given replaces the whole field of the other module: config holds just
        // row 3, without 1 and 2, while name and bg are taken over. The word "like" itself is not
        // baked.
        content.With("config/Modes/trial11.json", """{ "name": "门", "config": { "1": {}, "2": {} }, "bg": [1] }""")
            .With("config/Modes/trial12.json", """{ "like": "trial11", "config": { "3": {} } }""")
            .With("config/Modes/trial13.json", """{ "like": "trial12" }""");
        var job = content.Job();
        new ConfigKind().Make("config/trial12", job);

        Assert.Equal("""{"name":"门","config":{"3":{}},"bg":[1]}""", Encoding.UTF8.GetString(Assert.Single(job.Assets).Bytes));
        // Likeness goes one step deep: trial13 refers to trial12, which itself is like another,
        // and that is refused.
        Assert.Throws<ContentException>(() => new ConfigKind().Make("config/trial13", job));
    }
}
