/*
 * Runs LayoutGenerator inside a compilation in memory and checks the code or the mistakes that
 * come out. A test hands Build some C# and a few layout files; Build adds the shared styles, runs
 * the generator and compiles the result. It returns the generator's problems together with the
 * compiler's, so an empty list means that generated and handwritten code fit together.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Text;

namespace Engine.Generators.Tests;

public class LayoutGeneratorTests
{
    /// <summary>
    /// Build adds these styles to the layouts of each test. "ink" is the one colour they name, so
    /// "pink" is a mistake below, while colour="ink" is wrong by the attribute's name alone.
    /// </summary>
    private const string Shared = """<styles><color name="ink" value="#1A1614" /></styles>""";

    [Fact]
    public void Every_named_part_of_an_item_is_a_typed_member()
    {
        // The assignments are the real check: a member that is missing or has an unsuitable type
        // stops the compilation. The second text called "title" becomes title_2, "lock" needs an @
        // as a C# keyword, and the box, which has no src, is a plain UIComponent.
        var compiled = Build(
            """
            using CommonUI;
            using Engine.UI;

            static class Screen
            {
                static void Use(MailNode mail)
                {
                    Controller status = mail.status;
                    TextField first = mail.title, second = mail.title_2;
                    CellNode cell = mail.cell;
                    UIComponent inPlace = mail.box;
                    Transition pop = mail.@lock;
                    mail.Name = MailNode.URL + CellNode.URL;
                    MailNode? made = MailNode.CreateInstance();
                    CommonUIBinder.BindAll();
                    Game.UI.PackageBinders.BindAll();
                }
            }
            """,
            ("CommonUI/package.xml", """<package id="qplaitbv" />"""),
            ("CommonUI/mail.xml", """
                <items>
                  <component name="MailNode" id="s3r54">
                    <controller name="status" />
                    <text name="title" /><text name="title" />
                    <button name="cell" src="CellNode" />
                    <component name="box"><text name="inside" /></component>
                    <transition name="lock"><hook at="1" name="end" /></transition>
                  </component>
                </items>
                """),
            ("CommonUI/cell.xml", """<items><button name="CellNode" /></items>"""));

        Assert.Empty(compiled.Problems);
        Assert.Contains("\"ui://qplaitbvs3r54\"", compiled.Source);
    }

    [Fact]
    public void A_class_written_by_hand_keeps_its_own_base()
    {
        // ShopCell names a base class, and C# allows no second one in another part, so the
        // generated part must not bring its own. BagCell names just an interface, so Selected has
        // to come from the base that the generated part adds. The use of icon shows that a
        // handwritten part sees the generated members.
        var compiled = Build(
            """
            namespace CommonUI;

            public interface IReset { void reset(); }

            public abstract class BaseCell : Engine.UI.Button { }

            public sealed partial class ShopCell : BaseCell
            {
                protected override void OnCreated() => icon.Alpha = 0.5f;
            }

            public partial class BagCell : IReset
            {
                public void reset() => Selected = false;
            }
            """,
            ("CommonUI/cells.xml", """
                <items>
                  <button name="ShopCell"><loader name="icon" /></button>
                  <button name="BagCell"><loader name="icon" /></button>
                </items>
                """));

        Assert.Empty(compiled.Problems);
    }

    [Theory]
    [InlineData("""<text name="a" colour="ink" />""", "no attribute 'colour'")]
    [InlineData("""<text name="a" color="pink" />""", "'color' takes")]
    [InlineData("""<button src="ShopBtn" />""", "'CommonUI' has no 'ShopBtn'")]
    [InlineData("""<button src="ShopUI/Btn" />""", "no package 'ShopUI'")]
    [InlineData("""<list item="ui://commonuiabcde" />""", "no item has the address")]
    [InlineData("""<button src="Cell" pages="quality:blue; mark:old" />""", "'mark' of 'Cell' has no page 'old', only none, new")]
    [InlineData("""<button src="Cell" pages="colour:blue" />""", "'Cell' has no controller 'colour'")]
    [InlineData("""<button name="c" src="Cell" /><transition name="t"><play of="c" name="pop" /></transition>""", "which 'Cell' does not have")]
    public void A_mistake_stops_the_build_with_file_and_line(string content, string expected)
    {
        var compiled = Build(
            "",
            ("CommonUI/cell.xml", """
                <items><button name="Cell">
                  <controller name="quality" pages="white blue" /><controller name="mark" pages="none new" />
                </button></items>
                """),
            ("CommonUI/shop.xml", $"<items>\n<component name=\"ShopNode\">\n{content}\n</component></items>"));

        // Exactly one problem may come out, so a mistake in a layout must not bring compiler
        // errors in its wake.
        var problem = Assert.Single(compiled.Problems);
        Assert.Contains(expected, problem.GetMessage());
        Assert.StartsWith("/content/ui/CommonUI/shop.xml: (2,", problem.Location.GetLineSpan().ToString());
    }

    private static (IReadOnlyList<Diagnostic> Problems, string Source) Build(string code, params (string Path, string Text)[] layouts)
    {
        // The runtime lists the assemblies of the test process here. Those of the platform and
        // Engine.dll are enough for the generated code, and taking them from the process keeps
        // them in step with what the tests run on.
        var references = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator)
            .Where(path => Path.GetFileName(path).StartsWith("System.") || Path.GetFileName(path) == "Engine.dll")
            .Select(path => MetadataReference.CreateFromFile(path));
        var options = new CSharpCompilationOptions(
            OutputKind.DynamicallyLinkedLibrary, nullableContextOptions: NullableContextOptions.Enable);
        var compilation = CSharpCompilation.Create("Screens", [CSharpSyntaxTree.ParseText(code)], references, options);
        var texts = layouts.Append(("styles.xml", Shared))
            .Select(each => (AdditionalText)new Layout("/content/ui/" + each.Item1, each.Item2));

        CSharpGeneratorDriver.Create(new LayoutGenerator()).AddAdditionalTexts(texts.ToImmutableArray())
            .RunGeneratorsAndUpdateCompilation(compilation, out var result, out var problems);
        // Warnings count as well, so the generated code has to compile without them, also under
        // the nullable rules switched on above.
        var errors = result.GetDiagnostics().Where(problem => problem.Severity >= DiagnosticSeverity.Warning);
        // The joined source holds the test's own code beside the generated trees, so a text
        // searched for in it should not occur in the code handed in.
        return (problems.Concat(errors).ToList(), string.Join('\n', result.SyntaxTrees));
    }

    /// <summary>
    /// A layout held in memory. Its path matters as much as its text: the folder below content/ui
    /// names the package, and mistakes are reported under this path.
    /// </summary>
    private sealed class Layout(string path, string text) : AdditionalText
    {
        public override string Path => path;

        public override SourceText GetText(CancellationToken cancellationToken = default) => SourceText.From(text);
    }
}
