/*
 * Compares the layouts in the content folder with the words that the game's code uses for them,
 * and checks on the class Screen below that CodeWords finds such words in a compiled assembly,
 * together with member, call, file and line.
 */
using Bake.Screens;
using Engine.UI;

namespace Bake.Tests.Screens;

public class ScreenCheckTests
{
    [Fact]
    public void Layouts_and_code_of_the_game_agree()
    {
        var check = new ScreenCheck(new ContentFolder(Path.Join(ContentExample.RepositoryRoot(), "content"), []));

        var mistakes = check.FindMistakes();

        Assert.True(
            mistakes.Count == 0, string.Join('\n', mistakes.Select(mistake => $"{mistake.File}({mistake.Line}): {mistake.Mistake}")));
        Assert.Equal([], check.FindUndrawn());
    }

    [Fact]
    public void What_code_says_of_a_screen_is_found_with_its_line()
    {
        using var code = new CodeWords(typeof(Screen).Assembly.Location);

        var said = code.Read().Where(word => word.Owner == "Bake.Tests.Screens.Screen").ToList();

        Assert.Equal([("status", "set_SelectedPage", "angry"), ("popAni", "SetHook", "shown")], said.Select(word => (word.Member, word.Call, word.Text)));
        Assert.EndsWith("ScreenCheckTests.cs", said[0].File);
        // The two statements in Screen.Use must stay on neighbouring lines, in this order, or this
        // difference is no longer 1.
        Assert.Equal(1, said[1].Line - said[0].Line);
    }
}

/// <summary>A class that is never created; the check only reads its declaration.</summary>
internal sealed class Screen
{
    public Controller status = null!;
    public Transition popAni = null!;

    public void Use()
    {
        // Setting a property is compiled to a call of its setter, so the test expects
        // set_SelectedPage here.
        status.SelectedPage = "angry";
        popAni.SetHook("shown", Use);
    }
}
