using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Text;

namespace Engine.Generators;

/// <summary>Writes the code that reads the properties marked with `[Read]`, such as `hp = parameters.intValue("hp", 100);`.</summary>
[Generator]
public sealed class ReadGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var lines = context.SyntaxProvider.ForAttributeWithMetadataName("Game.Core.ReadAttribute", static (_, _) => true, static (found, _) =>
            (Namespace: found.TargetSymbol.ContainingNamespace.ToDisplayString(),
                Class: found.TargetSymbol.ContainingType.ToDisplayString(SymbolDisplayFormat.MinimallyQualifiedFormat),
                Code: Assignment(found)));
        context.RegisterSourceOutput(lines.Collect(), static (output, lines) =>
        {
            var source = new StringBuilder(ClassSource.Header);
            foreach (var type in lines.GroupBy(static line => (line.Namespace, line.Class)))
            {
                source.Append($$"""
                    namespace {{type.Key.Namespace}}
                    {
                        partial class {{type.Key.Class}}
                        {
                            protected override void ReadProperties(global::System.Collections.Generic.Dictionary<string, object?>? parameters)
                            {
                                base.ReadProperties(parameters);
                                {{string.Join("\n            ", type.Select(static line => line.Code))}}
                            }
                        }
                    }


                    """);
            }

            output.AddSource("ReadProperties.g.cs", SourceText.From(source.ToString(), Encoding.UTF8));
        });
    }

    private static string Assignment(GeneratorAttributeSyntaxContext found)
    {
        var property = (IPropertySymbol)found.TargetSymbol;
        var key = found.Attributes[0].ConstructorArguments[0].Value ?? property.Name;
        var initial = ((PropertyDeclarationSyntax)found.TargetNode).Initializer?.Value.ToString();
        var reader = ReaderOf(property.Type);
        var whenAbsent = reader switch
        {
            "stringValue" => ", " + (initial ?? "null"),
            "bulletValue" => ", -1",
            "intValue" or "longValue" or "floatValue" or "doubleValue" or "boolValue" or "vec2Value" when initial != null => ", " + initial,
            _ => "",
        };
        return $"{property.Name} = parameters.{reader}(\"{key}\"{whenAbsent});";
    }

    /// <summary>The method that reads the type: `floatListValue`, `objectValue` of `FoeConfig`.</summary>
    private static string ReaderOf(ITypeSymbol type)
    {
        if (type is INamedTypeSymbol { Name: "Dictionary" } table)
        {
            return (table.TypeArguments[0].ToDisplayString(), table.TypeArguments[1].ToDisplayString()) switch
            {
                ("int", "int") => "intDictValue",
                ("string", "int") => "stringIntDictValue",
                ("int", var entry) => $"objectDictValueByDict<{entry}>",
                (_, var entry) => $"objectDictValueByStringDict<{entry}>",
            };
        }

        var lists = "";
        while (type is INamedTypeSymbol { Name: "List" } list)
            (type, lists) = (list.TypeArguments[0], lists + "List");

        var name = type.WithNullableAnnotation(NullableAnnotation.None).ToDisplayString();
        return type switch
        {
            { SpecialType: not SpecialType.None } => $"{name}{lists}Value",
            { Name: "Vector2" } => $"vec2{lists}Value",
            { Name: "BulletConfig" } => $"bullet{lists}Value",
            { NullableAnnotation: NullableAnnotation.Annotated } => $"objectIfThere<{name}>",
            _ => $"object{lists}Value<{name}>",
        };
    }
}
