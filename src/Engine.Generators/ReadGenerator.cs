using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Text;

namespace Engine.Generators;

/// <summary>Writes the code that reads the properties marked with `[Read]`, such as `hp = parameters.intValue("hp", 100);`.</summary>
[Generator]
public sealed class ReadGenerator : IIncrementalGenerator
{
    private const string ConfigurationBase = "Game.Core.NSObject", EntryBase = "Game.Core.NSConfigObject";

    private static readonly DiagnosticDescriptor Mistake =
        new("READ001", "Mistake in a [Read] property", "{0}", "Configuration", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var properties = context.SyntaxProvider.ForAttributeWithMetadataName(
            "Game.Core.ReadAttribute", static (_, _) => true, static (found, _) => Understand(found));
        context.RegisterSourceOutput(properties.Where(static each => each.Mistake != null), static (output, each) =>
        {
            var location = Location.Create(each.File, default, new LinePositionSpan(each.Place, each.Place));
            output.ReportDiagnostic(Diagnostic.Create(Mistake, location, each.Mistake));
        });
        context.RegisterSourceOutput(properties.Where(static each => each.Mistake == null).Collect(), static (output, properties) =>
        {
            var source = new StringBuilder(ClassSource.Header);
            foreach (var type in properties.GroupBy(static each => (each.Namespace, each.Class)))
            {
                source.Append($$"""
                    namespace {{type.Key.Namespace}}
                    {
                        partial class {{type.Key.Class}}
                        {
                            protected override void ReadProperties(global::System.Collections.Generic.Dictionary<string, object?>? parameters)
                            {
                                base.ReadProperties(parameters);
                                {{string.Join("\n            ", type.Select(static each => each.Code))}}
                            }
                        }
                    }


                    """);
            }

            output.AddSource("ReadProperties.g.cs", SourceText.From(source.ToString(), Encoding.UTF8));
        });
    }

    /// <summary>Either the code that reads the property, or what is wrong with it and where.</summary>
    private static (string Namespace, string Class, string Code, string? Mistake, string File, LinePosition Place) Understand(GeneratorAttributeSyntaxContext found)
    {
        var property = (IPropertySymbol)found.TargetSymbol;
        var type = property.ContainingType;
        var reader = ReaderOf(property.Type);
        var mistake = MistakeIn(property, (PropertyDeclarationSyntax)found.TargetNode, reader);
        var line = found.TargetNode.GetLocation().GetLineSpan();
        return (
            type.ContainingNamespace.ToDisplayString(), type.ToDisplayString(SymbolDisplayFormat.MinimallyQualifiedFormat),
            mistake == null ? Assignment(found, property, reader!) : "", mistake,
            mistake == null ? "" : line.Path, mistake == null ? default : line.StartLinePosition);
    }

    private static string? MistakeIn(IPropertySymbol property, PropertyDeclarationSyntax declaration, string? reader)
    {
        var type = property.ContainingType;
        if (declaration.Parent is not ClassDeclarationSyntax { Parent: BaseNamespaceDeclarationSyntax } owner)
            return $"[Read] works only in a class that stands directly in a namespace: move {type.Name} there";
        if (!owner.Modifiers.Any(SyntaxKind.PartialKeyword))
            return $"{type.Name} has [Read] properties, so it must be partial: `partial class {type.Name}`";
        if (!Descends(type, ConfigurationBase))
            return $"{type.Name} has [Read] properties, so it must derive from NSConfigObject";
        if (property.SetMethod is not { IsInitOnly: false })
            return $"{property.Name} is marked with [Read], so it needs a setter: `{{ get; private set; }}`";
        return reader == null
            ? $"[Read] can't read the type {property.Type.ToDisplayString(SymbolDisplayFormat.MinimallyQualifiedFormat)}. "
                + $"Read {property.Name} in initializeByParameters instead; docs/base/core.md lists the types for [Read]"
            : null;
    }

    private static string Assignment(GeneratorAttributeSyntaxContext found, IPropertySymbol property, string reader)
    {
        var key = found.Attributes[0].ConstructorArguments[0].Value ?? property.Name;
        var initial = ((PropertyDeclarationSyntax)found.TargetNode).Initializer?.Value.ToString();
        var whenAbsent = reader switch
        {
            "stringValue" => ", " + (initial ?? "null"),
            "bulletValue" => ", -1",
            "intValue" or "longValue" or "floatValue" or "doubleValue" or "boolValue" or "vec2Value" when initial != null => ", " + initial,
            _ => "",
        };
        return $"{property.Name} = parameters.{reader}(\"{key}\"{whenAbsent});";
    }

    /// <summary>The method that reads the type: `floatListValue`, `objectValue` of `FoeConfig`. Null if there is none.</summary>
    private static string? ReaderOf(ITypeSymbol type)
    {
        if (type is INamedTypeSymbol { Name: "Dictionary" } table)
        {
            return (table.TypeArguments[0].ToDisplayString(), table.TypeArguments[1].ToDisplayString()) switch
            {
                ("int", "int") => "intDictValue",
                ("string", "int") => "stringIntDictValue",
                ("int", var entry) when Descends(table.TypeArguments[1], EntryBase) => $"objectDictValueByDict<{entry}>",
                ("string", var entry) when Descends(table.TypeArguments[1], ConfigurationBase) => $"objectDictValueByStringDict<{entry}>",
                _ => null,
            };
        }

        var lists = "";
        while (type is INamedTypeSymbol { Name: "List" } list)
            (type, lists) = (list.TypeArguments[0], lists + "List");

        var name = type.WithNullableAnnotation(NullableAnnotation.None).ToDisplayString();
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
            _ when !Descends(type, ConfigurationBase) => null,
            { NullableAnnotation: NullableAnnotation.Annotated } => lists.Length == 0 ? $"objectIfThere<{name}>" : null,
            _ => $"object{lists}Value<{name}>",
        };
    }

    private static bool Descends(ITypeSymbol? type, string ancestor)
    {
        for (; type != null; type = type.BaseType)
        {
            if (type.WithNullableAnnotation(NullableAnnotation.None).ToDisplayString() == ancestor)
                return true;
        }

        return false;
    }
}
