using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Game.Core;

/// <summary>Finds all subclasses of a type, so that a feature can add its own without a list.</summary>
public static class Subclasses
{
    /// <summary>
    /// The classes of the game by their base class, as tokens of its metadata. <c>Assembly.GetTypes</c> would load them all, and keep
    /// thousands in memory that no player ever needs.
    /// </summary>
    private static readonly Task<ILookup<int, int>> Classes = Task.Run(Read);

    /// <summary>Every concrete subclass in the game, in the order of their names.</summary>
    public static IEnumerable<Type> Of<T>() => Below(typeof(T).MetadataToken)
        .Select(static token => typeof(Subclasses).Module.ResolveType(token))
        .Where(static type => !type.IsAbstract)
        .OrderBy(static type => type.FullName, StringComparer.Ordinal);

    /// <summary>An instance of each.</summary>
    public static IEnumerable<T> OneOfEach<T>() => Of<T>().Select(static type => (T)Activator.CreateInstance(type)!);

    private static IEnumerable<int> Below(int type) => Classes.Result[type].SelectMany(static child => Below(child).Prepend(child));

    private static unsafe ILookup<int, int> Read()
    {
        typeof(Subclasses).Assembly.TryGetRawMetadata(out var metadata, out var length);
        var reader = new MetadataReader(metadata, length);
        return reader.TypeDefinitions.ToLookup(
            type => BaseOf(reader.GetTypeDefinition(type).BaseType, reader), static type => MetadataTokens.GetToken(type));
    }

    private static int BaseOf(EntityHandle type, MetadataReader reader)
    {
        if (type.Kind == HandleKind.TypeSpecification)
        {
            // A generic class: two bytes say so, then comes the class without its arguments.
            var signature = reader.GetBlobReader(reader.GetTypeSpecification((TypeSpecificationHandle)type).Signature);
            signature.Offset = 2;
            type = signature.ReadTypeHandle();
        }

        return MetadataTokens.GetToken(type);
    }
}
