/*
 * Compiles one small class with a marked property, lets ReadGenerator and SavedGenerator run over
 * it and expects a single error that names the reason and the place. The base classes and
 * attributes come from the constant Game, the class itself from the row of the theory.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Engine.Generators.Tests;

/// <summary>The properties marked with [Read] and [Saved].</summary>
public class MarkedPropertyTests
{
    /// <summary>
    /// Holds the attributes and base classes that the rows refer to, in the namespaces their using
    /// lines open. A row that needs another type of the game needs it declared here too, or the
    /// compiler adds an error of its own and the test fails.
    /// </summary>
    private const string Game = """
        namespace Game.Core
        {
            public sealed class ReadAttribute(string? key = null) : System.Attribute;

            public class NSObject
            {
                protected virtual void ReadProperties(System.Collections.Generic.Dictionary<string, object?>? parameters) { }
            }

            public class NSConfigObject : NSObject;
        }

        namespace Game.Data
        {
            public sealed class SavedAttribute(string? key = null) : System.Attribute;

            public class UnitSimpleData<C>;
        }
        """;

    /// <summary>
    /// The rows go through what a marked property needs: a partial class, the right base, a setter,
    /// a type that can be read or saved, and a class that isn't nested in another. Each breaks one
    /// rule only, because the test allows one error.
    /// </summary>
    [Theory]
    [InlineData("public class Foe : NSConfigObject { [Read] public int hp { get; set; } }", "it must be partial")]
    [InlineData("public partial class Foe { [Read] public int hp { get; set; } }", "it must derive from NSConfigObject")]
    [InlineData("public partial class Foe : NSConfigObject { [Read] public int hp { get; } }", "it needs a setter")]
    [InlineData("public partial class Foe : NSConfigObject { [Read] public int? hp { get; set; } }", "[Read] can't read the type int?")]
    [InlineData("public partial class Foe : NSConfigObject { [Read] public decimal hp { get; set; } }", "[Read] can't read the type decimal")]
    [InlineData("public partial class Foe : NSConfigObject { [Read] public int[]? hp { get; set; } }", "[Read] can't read the type int[]?")]
    [InlineData(
        "public partial class Foe : NSConfigObject { [Read] public System.DayOfWeek[]? hp { get; set; } }", "[Read] can't read the type DayOfWeek[]?")]
    [InlineData("public class Field { public partial class Foe : NSConfigObject { [Read] public int hp { get; set; } } }", "move Foe there")]
    [InlineData("public class Foe : UnitSimpleData<int> { [Saved] public int hp { get; set; } }", "it must be partial")]
    [InlineData("public partial class Foe : NSObject { [Saved] public int hp { get; set; } }", "it must derive from UnitSimpleData")]
    [InlineData(
        "public partial class Foe : UnitSimpleData<int> { [Saved] public System.Version? hp { get; set; } }", "[Saved] can't save the type Version?")]
    public void A_property_that_cannot_be_filled_is_named_where_it_stands(string type, string expected)
    {
        var code = $"using Game.Core; using Game.Data;\nnamespace Game.Battle;\n{type}";
        var references = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator)
            .Where(static path => Path.GetFileName(path).StartsWith("System.")).Select(static path => MetadataReference.CreateFromFile(path));
        var compilation = CSharpCompilation.Create(
            "Game", [CSharpSyntaxTree.ParseText(Game), CSharpSyntaxTree.ParseText(code, path: "Foe.cs")], references,
            new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary, nullableContextOptions: NullableContextOptions.Enable));

        // Both generators run for each row, so this also shows that neither complains about a
        // property marked for the other.
        CSharpGeneratorDriver.Create(new ReadGenerator(), new SavedGenerator()).RunGeneratorsAndUpdateCompilation(compilation, out var result, out var problems);

        // The compiler's errors count along with those of the generators. A generator that reports
        // a property and still writes faulty code for it would fail here.
        var problem = Assert.Single(problems.Concat(result.GetDiagnostics()), static each => each.Severity == DiagnosticSeverity.Error);
        Assert.Contains(expected, problem.GetMessage());
        Assert.StartsWith("Foe.cs: (2,", problem.Location.GetLineSpan().ToString());
    }
}
