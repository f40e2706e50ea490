/*
 * Fixes the byte layout of a patch manifest in both directions and the refusal of damaged ones,
 * and also checks the digest's spelling and the choice of a variant's path.
 */
namespace Game.Tests.App;

public sealed class PatchManifestTests
{
    /// <summary>
    /// A string is a length byte and its characters: 01 61 is "a", 02 6666 is "ff". Numbers have
    /// their lowest byte first, so 00 01 and six zeros make 256.
    /// </summary>
    private const string Entry = "0161" + "026666" + "0001000000000000" + "03000000" + "06696E67616D65";

    [Fact]
    public void A_manifest_has_these_bytes()
    {
        var bytes = Convert.FromHexString("07000000" + "01000000" + Entry);
        // The element that is already there must be gone after Parse, or Assert.Single fails.
        var manifest = new PatchManifest { Elements = { ["old"] = new PatchElement("old", "", 1, 1, "") } };

        manifest.Parse(bytes);

        var element = Assert.Single(manifest.Elements).Value;
        Assert.Equal((7, "a", "ff", 256, 3, "ingame"), (manifest.Version, element.Name, element.MD5, element.FileSize, element.Version, element.Tag));
        Assert.Equal(bytes, manifest.ToBytes());
    }

    [Theory]
    [InlineData("0700")]
    [InlineData("07000000" + "02000000" + Entry)]
    [InlineData("07000000" + "02000000" + Entry + Entry)]
    [InlineData("07000000" + "01000000" + "FFFFFFFFFF")]
    public void One_that_ends_early_or_lists_a_file_twice_is_refused(string hex) =>
        Assert.Throws<InvalidDataException>(() => new PatchManifest().Parse(Convert.FromHexString(hex)));

    [Fact]
    public void Digests_are_written_in_lower_case() =>
        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", HashUtility.BytesMD5("abc"u8.ToArray()));

    [Theory]
    [InlineData("ui/main.en/bg.png", "ui/main.fr/bg.png")]
    [InlineData("ui/main.de/bg.png", "ui/main.de/bg.png")]
    [InlineData("ui/main.end/bg.png", "ui/main.end/bg.png")]
    [InlineData("ui/main.en.resource", "ui/main.en.resource")]
    public void The_first_rule_for_a_variant_counts(string path, string chosen)
    {
        var variants = new VariantCollector();
        // Both rules know "en", and the earlier one decides: it becomes "fr". Only a folder's
        // whole ending counts, so "main.end" and the file "main.en.resource" stay as they are.
        variants.RegisterVariantRule(["en", "fr"], "fr");
        variants.RegisterVariantRule(["en", "de"], "de");

        Assert.Equal(chosen, variants.TryGetVariantManifestPath(path));
    }
}
