using System.Text.RegularExpressions;

namespace Bake.Tests;

/// <summary>
/// The hub and the main screen are partial classes with a file in each feature's folder. The compiler doesn't mind a start there that nobody calls.
/// </summary>
public sealed partial class FacadeTests
{
    [Theory]
    [InlineData("EducationData")]
    [InlineData("EducationNode")]
    public void Every_start_update_and_stop_of_a_feature_is_called(string facade)
    {
        var files = Directory.EnumerateFiles(Path.Join(ContentExample.RepositoryRoot(), "src/Game"), $"{facade}*.cs", SearchOption.AllDirectories);
        var code = string.Join('\n', files.Select(File.ReadAllText));
        var words = Word().Matches(code).CountBy(static word => word.Value).ToDictionary();

        var forgotten = Step().Matches(code).Select(static step => step.Groups[1].Value).Where(step => words[step] == 1).ToList();
        Assert.True(forgotten.Count == 0, $"{facade}.Features.cs doesn't call {string.Join(", ", forgotten)}");
    }

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();

    [GeneratedRegex(@"private void ((?:start|update|stop)\w*)\(", RegexOptions.IgnoreCase)]
    private static partial Regex Step();
}
