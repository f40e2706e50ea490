/*
 * Generates a pair of methods that load marked properties from a saved dictionary and write them
 * back through cacheData. Understand turns one property into two lines, the reading one first and
 * the writing one second, in the same order as the two signatures in Initialize. For a mistake or
 * an unsupported type it returns a message and no lines.
 */
using Microsoft.CodeAnalysis;

namespace Engine.Generators;

/// <summary>
/// Writes the code that loads and saves the properties marked with `[Saved]`: `level = saved.intValue("level", 1);` and
/// `cacheData.setInt("level", level, 1);`.
/// </summary>
[Generator]
public sealed class SavedGenerator : IIncrementalGenerator
{
    private const string Attribute = "[Saved]";

    private static readonly DiagnosticDescriptor Mistake =
        new("SAVED001", "Mistake in a [Saved] property", "{0}", "Saves", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public void Initialize(IncrementalGeneratorInitializationContext context) => MarkedProperties.Generate(
        context, "Game.Data.SavedAttribute", "SavedProperties.g.cs", Mistake,
        [
            ("ReadSavedProperties(global::System.Collections.Generic.Dictionary<string, object?>? saved)", "ReadSavedProperties(saved)"),
            ("WriteSavedProperties()", "WriteSavedProperties()"),
        ],
        Understand);

    private static (string Lines, string? Mistake) Understand(GeneratorAttributeSyntaxContext found)
    {
        var property = (IPropertySymbol)found.TargetSymbol;
        if (MarkedProperties.MistakeIn(found, Attribute, "Game.Data.UnitSimpleData", "UnitSimpleData") is { } mistake)
            return ("", mistake);

        var (name, key) = (property.Name, MarkedProperties.KeyOf(found));
        // A timer object stays in place: its targetTime alone is loaded and saved, and no default
        // is passed.
        if (MarkedProperties.IsTimer(property))
            return ($"{name}.targetTime = saved.intValue(\"{key}\");\ncacheData.setInt(\"{key}\", {name}.targetTime);", null);

        // This word builds both method names: Long gives longValue and setLong. An enum has no
        // SpecialType of its own, so its TypeKind is tested, and it is stored as an int.
        var kind = property.Type.SpecialType switch
        {
            SpecialType.System_Int32 => "Int",
            SpecialType.System_Int64 => "Long",
            SpecialType.System_Single => "Float",
            SpecialType.System_Double => "Double",
            SpecialType.System_Boolean => "Bool",
            SpecialType.System_String => "String",
            _ when property.Type.TypeKind == TypeKind.Enum => "Int",
            _ => null,
        };
        if (kind == null)
        {
            return ("", $"{Attribute} can't save the type {property.Type.ToDisplayString(SymbolDisplayFormat.MinimallyQualifiedFormat)}. "
                + $"Write {property.Name} in toCacheData and read it in Load instead");
        }

        // Loading and saving must get the same default. For a bool named seen that starts as true,
        // the lines are seen = saved.boolValue("seen", true); and cacheData.setBool("seen", seen,
        // true);
        var absent = MarkedProperties.InitialValueOf(found) ?? "default";
        return property.Type.TypeKind == TypeKind.Enum
            ? ($"{name} = ({property.Type})saved.intValue(\"{key}\", (int)({property.Type}){absent});\n"
                + $"cacheData.setInt(\"{key}\", (int){name}, (int)({property.Type}){absent});", null)
            : ($"{name} = saved.{char.ToLowerInvariant(kind[0])}{kind.Substring(1)}Value(\"{key}\", {absent});\n"
                + $"cacheData.set{kind}(\"{key}\", {name}, {absent});", null);
    }
}
