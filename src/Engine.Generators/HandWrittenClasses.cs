using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Engine.Generators;

/// <summary>
/// The hand-written halves of classes. If one names a base class, the generated half leaves that out.
/// </summary>
internal static class HandWrittenClasses
{
    /// <summary>Full names of the partial classes that have a base class of their own.</summary>
    public static IncrementalValueProvider<ImmutableHashSet<string>> WithBase(SyntaxValueProvider syntax) =>
        syntax.CreateSyntaxProvider(static (node, _) => IsCandidate(node), static (found, token) => NameIfDerived(found, token))
            .Where(static name => name.Length > 0)
            .Collect()
            .Select(static (names, _) => names.ToImmutableHashSet())
            .WithComparer(SameNames.Instance);

    private static bool IsCandidate(SyntaxNode node) =>
        node is ClassDeclarationSyntax { BaseList: not null, Parent: BaseNamespaceDeclarationSyntax { Name: IdentifierNameSyntax } } half
        && half.Modifiers.Any(SyntaxKind.PartialKeyword);

    private static string NameIfDerived(GeneratorSyntaxContext found, CancellationToken token) =>
        found.SemanticModel.GetDeclaredSymbol(
            (ClassDeclarationSyntax)found.Node, token) is { BaseType.SpecialType: not SpecialType.System_Object } half
            ? $"{half.ContainingNamespace.Name}.{half.Name}"
            : "";

    private sealed class SameNames : IEqualityComparer<ImmutableHashSet<string>>
    {
        public static readonly SameNames Instance = new();

        public bool Equals(ImmutableHashSet<string> one, ImmutableHashSet<string> other) => one.SetEquals(other);

        public int GetHashCode(ImmutableHashSet<string> names) => names.Count;
    }
}
