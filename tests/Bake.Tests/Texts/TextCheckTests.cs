/*
 * Checks that sentences in simplified characters have a row with their traditional form in
 * content/texts, first for the real content and then for a small example with known gaps.
 * Writing.IsSimplified decides which sentences need such a row, and the last test pins down its
 * answers.
 */
using System.Text.Json.Nodes;
using Bake.Texts;

namespace Bake.Tests.Texts;

public sealed class TextCheckTests
{
    [Fact]
    public void The_player_reads_every_sentence_in_traditional_characters()
    {
        var missing = new TextCheck(new ContentFolder(Path.Join(ContentExample.RepositoryRoot(), "content"), [])).FindMissing();

        Assert.True(missing.Count == 0, "content/texts has no row for these. Fill them in:\n" + string.Join('\n', missing.Select(each => each.Row)));
    }

    [Fact]
    public void No_row_is_translated_by_half()
    {
        // These characters are also right in some traditional words, so they are taken out before
        // the check. Except drops repeated characters too, which does no harm where only their
        // presence counts.
        const string alsoTraditional = "台里斗游岩伙准干凶划周";
        var slips = Directory.EnumerateFiles(Path.Join(ContentExample.RepositoryRoot(), "content", "texts"), "*.json")
            .SelectMany(static file => JsonNode.Parse(File.ReadAllText(file))!.AsObject())
            .Select(static row => $"{row.Value}")
            .Where(static text => Writing.IsSimplified(string.Concat(text.Except(alsoTraditional))));

        Assert.Empty(slips);
    }

    [Fact]
    public void Sentences_without_a_row_are_told_with_their_place()
    {
        using var content = new ContentExample()
            .With("config/foe.json", "{\"config\": {\n  \"1\": {\"name\": \"山贼喽啰\", \"desc\": \"獲得獎勵\"}, \"2\": {\"name\": \"竹弓手\"},\n  \"3\": {\"name\": \"剑\"}}}")
            .With("ui/MailUI/cells.xml", "<items>\n<component name=\"MailCellNode\">\n  <text text=\"关闭\" />\n</component></items>")
            .With("texts/foe.json", "{\"剑\": \"劍\"}");

        var missing = new TextCheck(new ContentFolder(Path.Join(content.Root, "content"), [])).FindMissing();

        // Three names are left out: 獲得獎勵 is traditional already, 竹弓手 looks the same in both
        // scripts, and 剑 has its row in texts/foe.json. Sentences from the code are reported as
        // well, hence the filter by folder.
        Assert.Equal(
            [("关闭", "content/ui/MailUI/cells.xml", 3), ("山贼喽啰", "content/config/foe.json", 2)],
            missing.Where(each => each.File.StartsWith("content")).Select(each => (each.Text, each.File, each.Line)));
        Assert.Contains(missing, each => each.File.EndsWith("src/Game/Battle/Values/UnitSpeedObject.cs"));
    }

    [Theory]
    [InlineData("剑", true)]
    [InlineData("几个", true)]
    [InlineData("心法", false)]
    [InlineData("確定要離開嗎？", false)]
    [InlineData("Lv.{0} +5%", false)]
    public void Only_what_looks_different_needs_a_row(string text, bool needsRow) => Assert.Equal(needsRow, Writing.IsSimplified(text));
}
