using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Text;

namespace Engine.Generators;

/// <summary>What the generators of `[Read]` and `[Saved]` share: they add lines for each marked property to overrides in its class.</summary>
internal static class MarkedProperties
{
    /// <param name="attribute">The attribute's full name.</param>
    /// <param name="overrides">The methods that get the lines, such as `Write(int to)`, and how each calls its base.</param>
    /// <param name="understand">The lines of a property, one for each method, or what is wrong with it.</param>
    public static void Generate(
        IncrementalGeneratorInitializationContext context, string attribute, string file, DiagnosticDescriptor mistake,
        (string Method, string Base)[] overrides, Func<GeneratorAttributeSyntaxContext, (string Lines, string? Mistake)> understand)
    {
        var properties = context.SyntaxProvider.ForAttributeWithMetadataName(attribute, static (_, _) => true, (found, _) =>
        {
            var type = found.TargetSymbol.ContainingType;
            var (lines, wrong) = understand(found);
            var place = found.TargetNode.GetLocation().GetLineSpan();
            return (
                Namespace: type.ContainingNamespace.ToDisplayString(),
                Class: type.ToDisplayString(SymbolDisplayFormat.MinimallyQualifiedFormat),
                Lines: lines, Mistake: wrong,
                File: wrong == null ? "" : place.Path, Place: wrong == null ? default : place.StartLinePosition);
        });
        context.RegisterSourceOutput(properties.Where(static each => each.Mistake != null), (output, each) =>
        {
            var location = Location.Create(each.File, default, new LinePositionSpan(each.Place, each.Place));
            output.ReportDiagnostic(Diagnostic.Create(mistake, location, each.Mistake));
        });
        context.RegisterSourceOutput(properties.Where(static each => each.Mistake == null).Collect(), (output, properties) =>
        {
            var source = new StringBuilder(ClassSource.Header);
            foreach (var type in properties.GroupBy(static each => (each.Namespace, each.Class)))
            {
                source.Append($"namespace {type.Key.Namespace}\n{{\n    partial class {type.Key.Class}\n    {{\n");
                for (var number = 0; number < overrides.Length; number++)
                {
                    source.Append($"        protected override void {overrides[number].Method}\n        {{\n            base.{overrides[number].Base};\n");
                    foreach (var each in type)
                        source.Append($"            {each.Lines.Split('\n')[number]}\n");
                    source.Append("        }\n");
                }

                source.Append("    }\n}\n\n");
            }

            output.AddSource(file, SourceText.From(source.ToString(), Encoding.UTF8));
        });
    }

    /// <returns>What keeps generated code from setting the property; null if nothing does.</returns>
    public static string? MistakeIn(GeneratorAttributeSyntaxContext found, string attribute, string ancestor, string ancestorName)
    {
        var property = (IPropertySymbol)found.TargetSymbol;
        var type = property.ContainingType;
        if (found.TargetNode.Parent is not ClassDeclarationSyntax { Parent: BaseNamespaceDeclarationSyntax } owner)
            return $"{attribute} works only in a class that stands directly in a namespace: move {type.Name} there";
        if (!owner.Modifiers.Any(SyntaxKind.PartialKeyword))
            return $"{type.Name} has {attribute} properties, so it must be partial: `partial class {type.Name}`";
        if (!Descends(type, ancestor))
            return $"{type.Name} has {attribute} properties, so it must derive from {ancestorName}";
        return property.SetMethod is { IsInitOnly: false } || IsTimer(property)
            ? null
            : $"{property.Name} is marked with {attribute}, so it needs a setter: `{{ get; private set; }}`";
    }

    /// <summary>Whether it holds a timer. That is always the same object; only its time is set.</summary>
    public static bool IsTimer(IPropertySymbol property) => Descends(property.Type, "Game.Core.UpdateTimeObject");

    public static string KeyOf(GeneratorAttributeSyntaxContext found) =>
        (string)(found.Attributes[0].ConstructorArguments[0].Value ?? found.TargetSymbol.Name);

    public static string? InitialValueOf(GeneratorAttributeSyntaxContext found) =>
        ((PropertyDeclarationSyntax)found.TargetNode).Initializer?.Value.ToString();

    /// <param name="ancestor">A full name, of a generic class without its arguments.</param>
    public static bool Descends(ITypeSymbol? type, string ancestor)
    {
        for (; type != null; type = type.BaseType)
        {
            if ($"{type.ContainingNamespace}.{type.Name}" == ancestor)
                return true;
        }

        return false;
    }
}
