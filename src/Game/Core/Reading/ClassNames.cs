using System.Collections.Concurrent;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Game.Core;

/// <summary>Finds the game's classes by the short names that configuration uses.</summary>
public static class ClassNames
{
    /// <summary>Read from the assembly's metadata: loading thousands of types would delay the first picture.</summary>
    private static readonly Lazy<ILookup<string, int>> Tokens = new(ReadTokens);

    private static readonly ConcurrentDictionary<string, Type?> Found = [];

    public static Type? Find(string name) => Found.GetOrAdd(name, static name =>
    {
        var types = Tokens.Value[name].Select(typeof(ClassNames).Module.ResolveType).ToList();
        // Configuration names classes that are created from it, so they take precedence over a screen or message of the same name.
        return types.FindLast(static type => type.IsAssignableTo(typeof(NSObject))) ?? types.FirstOrDefault();
    });

    /// <summary>Adds a class of a test. It may not hide one of the game's, which later tests would then miss.</summary>
    internal static void Add<T>() where T : NSObject
    {
        if (Find(typeof(T).Name) is { } own && own.Assembly == typeof(ClassNames).Assembly && own != typeof(T))
            throw new ArgumentException($"the game has a {own.Name} of its own");

        Found[typeof(T).Name] = typeof(T);
    }

    private static unsafe ILookup<string, int> ReadTokens()
    {
        if (!typeof(ClassNames).Assembly.TryGetRawMetadata(out var tables, out var length))
            throw new InvalidOperationException("the program can't read its own classes");

        var reader = new MetadataReader(tables, length);
        return reader.TypeDefinitions
            .Select(handle => (Handle: handle, Type: reader.GetTypeDefinition(handle)))
            .Where(static entry => entry.Type.GetDeclaringType().IsNil)
            .ToLookup(entry => reader.GetString(entry.Type.Name), static entry => MetadataTokens.GetToken(entry.Handle));
    }
}
