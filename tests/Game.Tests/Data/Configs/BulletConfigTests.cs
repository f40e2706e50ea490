/*
 * Reads bullet configurations from JSON and checks what reload makes of them: ids turned into
 * references to a locus or another bullet, sizes into vectors, and missing values into defaults.
 */
using Google.Protobuf;

namespace Game.Tests.Data.Configs;

public class BulletConfigTests
{
    /// <summary>
    /// The links exist only after reload; parsing alone fills in the plain fields.
    /// </summary>
    static BulletConfigRoot Load(string json)
    {
        var root = JsonParser.Default.Parse<BulletConfigRoot>(json);
        root.reload();
        return root;
    }

    /// <summary>
    /// Bullet 2 is linked as the dropout of bullet 1 itself, not as a copy. Its own ids 8 and 9
    /// lead nowhere and give null, and its single size value leaves the second coordinate at 0.
    /// </summary>
    [Fact]
    public void A_bullet_knows_its_path_and_what_falls_out_of_it()
    {
        var root = Load("""
            {
              "config": {
                "1": { "locusId": 7, "dropoutId": 2, "size": [3, 4] },
                "2": { "locusId": 8, "dropoutId": 9, "size": [3] }
              },
              "locus": { "7": { "class": "HomingFollowLocus" } }
            }
            """);
        var (thrown, fallen) = (root.getConfig(1)!, root.getConfig(2)!);

        Assert.Equal("HomingFollowLocus", thrown.locus!.@class);
        Assert.Same(fallen, thrown.dropout);
        Assert.Equal(new Vector2(3, 4), thrown.size);

        Assert.Null(fallen.locus);
        Assert.Null(fallen.dropout);
        Assert.Equal(new Vector2(3, 0), fallen.size);
        Assert.Null(root.getConfig(9));
    }

    /// <summary>
    /// Character takes "sa" first, then the icon number as text, so "0" remains when both are
    /// missing. The field "character" is not consulted.
    /// </summary>
    [Theory]
    [InlineData("""{ "sa": "arrow", "icon": 7, "character": "old" }""", "arrow", "foe")]
    [InlineData("""{ "icon": 7, "type": "hero" }""", "7", "hero")]
    [InlineData("{}", "0", "foe")]
    public void What_a_bullet_leaves_out_is_filled_in(string json, string character, string type)
    {
        var bullet = Load($$"""{ "config": { "1": {{json}} } }""").getConfig(1)!;

        Assert.Equal((character, type), (bullet.Character, bullet.type));
    }
}
