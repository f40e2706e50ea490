/*
 * Generates a ReadProperties method that fills marked configuration properties from a dictionary
 * of parameters. Initialize hands MarkedProperties.Generate the attribute, the method's signature
 * and Understand, which handles one marked property per call. Understand asks for mistakes first,
 * lets ReaderOf choose the reading method by type, and has Assignment write the statement. It
 * returns either that statement or the text of a mistake.
 */
using Microsoft.CodeAnalysis;

namespace Engine.Generators;

/// <summary>Writes the code that reads the properties marked with `[Read]`, such as `hp = parameters.intValue("hp", 100);`.</summary>
[Generator]
public sealed class ReadGenerator : IIncrementalGenerator
{
    private const string ConfigurationBase = "Game.Core.NSObject", EntryBase = "Game.Core.NSConfigObject";

    private static readonly DiagnosticDescriptor Mistake =
        new("READ001", "Mistake in a [Read] property", "{0}", "Configuration", DiagnosticSeverity.Error, isEnabledByDefault: true);

    /// <summary>
    /// The parameter must keep the name parameters, because Assignment writes that name into the
    /// statements.
    /// </summary>
    public void Initialize(IncrementalGeneratorInitializationContext context) => MarkedProperties.Generate(
        context, "Game.Core.ReadAttribute", "ReadProperties.g.cs", Mistake,
        [("ReadProperties(global::System.Collections.Generic.Dictionary<string, object?>? parameters)", "ReadProperties(parameters)")],
        Understand);

    private static (string Lines, string? Mistake) Understand(GeneratorAttributeSyntaxContext found)
    {
        var property = (IPropertySymbol)found.TargetSymbol;
        if (MarkedProperties.MistakeIn(found, "[Read]", ConfigurationBase, "NSConfigObject") is { } mistake)
            return ("", mistake);

        return ReaderOf(property.Type) is { } reader
            ? (Assignment(found, property, reader), null)
            : ("", $"[Read] can't read the type {property.Type.ToDisplayString(SymbolDisplayFormat.MinimallyQualifiedFormat)}. "
                + $"Read {property.Name} in initializeByParameters instead; docs/base/core.md lists the types for [Read]");
    }

    private static string Assignment(GeneratorAttributeSyntaxContext found, IPropertySymbol property, string reader)
    {
        var initial = MarkedProperties.InitialValueOf(found);
        // An enum is read as its number, so its fallback must be a number too. Without an initial
        // value, a property of type Mode falls back to (int)(Mode)default, which is 0.
        if (property.Type.TypeKind == TypeKind.Enum)
            return $"{property.Name} = ({property.Type})parameters.intValue(\"{MarkedProperties.KeyOf(found)}\", (int)({property.Type}){initial ?? "default"});";

        // A bullet gets -1 whatever its initial value; a string without one gets null. Numbers,
        // booleans and vectors pass theirs on: 1.5f gives floatValue("speed", 1.5f), no initial
        // value gives floatValue("speed").
        var whenAbsent = reader switch
        {
            "stringValue" => ", " + (initial ?? "null"),
            "bulletValue" => ", -1",
            "intValue" or "longValue" or "floatValue" or "doubleValue" or "boolValue" or "vec2Value" when initial != null => ", " + initial,
            _ => "",
        };
        return $"{property.Name} = parameters.{reader}(\"{MarkedProperties.KeyOf(found)}\"{whenAbsent});";
    }

    /// <summary>The method that reads the type: `floatListValue`, `objectValue` of `FoeConfig`. Null if there is none.</summary>
    private static string? ReaderOf(ITypeSymbol type)
    {
        if (type is INamedTypeSymbol { Name: "Dictionary" } table)
        {
            // Apart from int, values must descend from EntryBase under int keys and from
            // ConfigurationBase under string keys.
            return (table.TypeArguments[0].ToDisplayString(), table.TypeArguments[1].ToDisplayString()) switch
            {
                ("int", "int") => "intDictValue",
                ("string", "int") => "stringIntDictValue",
                ("int", var entry) when MarkedProperties.Descends(table.TypeArguments[1], EntryBase) => $"objectDictValueByDict<{entry}>",
                ("string", var entry) when MarkedProperties.Descends(table.TypeArguments[1], ConfigurationBase) => $"objectDictValueByStringDict<{entry}>",
                _ => null,
            };
        }

        var lists = "";
        // Peels off the lists and notes their depth: a list of lists of int leaves int and
        // "ListList", which gives intListListValue.
        while (type is INamedTypeSymbol { Name: "List" } list)
            (type, lists) = (list.TypeArguments[0], lists + "List");

        var name = type.WithNullableAnnotation(NullableAnnotation.None).ToDisplayString();
        // Order matters. More than two lists are refused first, and the nullable arm stands before
        // the general object arm: a nullable object gets objectIfThere, a list of nullable objects
        // gets no reader.
        return type switch
        {
            _ when lists.Length > "ListList".Length => null,
            { Name: "Vector2" } when lists != "ListList" => $"vec2{lists}Value",
            { Name: "BulletConfig" } when lists != "ListList" => $"bullet{lists}Value",
            { SpecialType: SpecialType.System_Int64 } when lists.Length == 0 => "longValue",
            {
                SpecialType: SpecialType.System_Int32 or SpecialType.System_Single or SpecialType.System_Double
                or SpecialType.System_Boolean or SpecialType.System_String
            } => $"{name}{lists}Value",
            { TypeKind: TypeKind.Enum } when lists.Length == 0 => "intValue",
            _ when !MarkedProperties.Descends(type, ConfigurationBase) => null,
            { NullableAnnotation: NullableAnnotation.Annotated } => lists.Length == 0 ? $"objectIfThere<{name}>" : null,
            _ => $"object{lists}Value<{name}>",
        };
    }
}
