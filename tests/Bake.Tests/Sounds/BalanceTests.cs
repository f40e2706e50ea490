/*
 * Measures with Balance how loud beats and accompaniment are beside the melody, for each JSON file
 * in the BattleBGM folder.
 */
using System.Globalization;
using Bake.Sounds;
using Engine;

namespace Bake.Tests.Sounds;

/// <summary>The pieces for the fight keep the melody in front, and their beats can be heard from a laptop.</summary>
public sealed class BalanceTests
{
    /// <summary>
    /// Each file name becomes a test case of its own, so a new piece is checked as soon as it lies
    /// in the folder.
    /// </summary>
    public static TheoryData<string> Pieces =>
        new(Directory.EnumerateFiles(Path.Join(ContentExample.RepositoryRoot(), "content/sounds/BattleBGM"), "*.json").Select(Path.GetFileName)!);

    [Theory]
    [MemberData(nameof(Pieces))]
    public void The_melody_is_in_front_and_the_beat_is_heard(string piece)
    {
        var path = Path.Join(ContentExample.RepositoryRoot(), "content/sounds/BattleBGM", piece);
        var phrases = Balance.Of(PlacedJson.Parse(File.ReadAllBytes(path), piece));

        // Must come first: with no phrases, the list of wrong ones would be empty too.
        Assert.True(phrases.Count >= 4, "most phrases have no melody");
        var wrong = phrases.Where(static phrase => !phrase.IsGood).Select(static phrase => string.Create(
            CultureInfo.InvariantCulture, $"{phrase.Phrase}: beats {phrase.Beats:0.0}, accompaniment {phrase.Accompaniment:0.0} dB beside the melody"));
        Assert.Equal([], wrong);
    }
}
