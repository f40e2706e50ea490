/*
 * Redirects manifest paths from one variant to another. RegisterVariantRule stores pairs of
 * variants, and TryGetVariantManifestPath cuts the variant out of a path, looks up its rule and
 * remembers the answer in _cacheFiles. A new rule can make remembered answers wrong, so
 * registering one empties that cache. Keys and targets of the rules are in lower case and contain
 * a point.
 */
using System.Text.RegularExpressions;

namespace Game.App;

/// <summary>For assets with several variants, such as "main.en" and "main.fr", it finds the chosen one.</summary>
public sealed partial class VariantCollector
{
    private readonly Dictionary<string, string> _variantRuleCollection = [];
    private readonly Dictionary<string, string> _cacheFiles = new(1000);

    /// <summary>
    /// A variant is a point and exactly two lower-case letters: "main.en.bundle" gives ".en", while
    /// "main.bytes" gives nothing because a third letter follows.
    /// </summary>
    [GeneratedRegex(@"(\.[a-z]{2})([^a-z]|$)")]
    private static partial Regex _regex { get; }

    /// <summary>".EN" for example; empty for a path without a variant.</summary>
    public static string GetVariantByAssetPath(string path) => VariantOf(path.ToLowerInvariant()).ToUpperInvariant();

    /// <summary>Makes all variants of the group lead to the target, unless an earlier rule says otherwise.</summary>
    public void RegisterVariantRule(List<string>? variantGroup, string? targetVariant)
    {
        if (variantGroup is null or [])
            throw new ArgumentException("VariantGroup is null or empty.");
        if (string.IsNullOrEmpty(targetVariant))
            throw new ArgumentException("TargetVariant is invalid.");

        // Points are added before the comparison, so "fr" and ".fr" mean the same. The group "en",
        // "fr" with the target "fr" stores one rule, ".en" to ".fr"; the target itself gets none.
        var group = variantGroup.ConvertAll(WithDot);
        var target = WithDot(targetVariant);
        if (!group.Contains(target))
            throw new ArgumentException($"Variant group not contains target variant : {target} ");

        foreach (var variant in group.Where(variant => !variant.Equals(target, StringComparison.OrdinalIgnoreCase)))
            _variantRuleCollection.TryAdd(variant.ToLowerInvariant(), target.ToLowerInvariant());
        _cacheFiles.Clear();

        static string WithDot(string variant) => variant.Contains('.') ? variant : "." + variant;
    }

    public string TryGetVariantManifestPath(string manifestPath)
    {
        // Paths with the default variant are not subject to rules and skip the cache.
        if (manifestPath.EndsWith(PatchDefine.AssetBundleDefaultVariantWithPoint, StringComparison.Ordinal))
            return manifestPath;
        if (_cacheFiles.TryGetValue(manifestPath, out var known))
            return known;

        // A path without a variant gives an empty string. No rule has an empty key, so the path is
        // returned as it is, and Replace never gets an empty search text, on which it would throw.
        var variant = VariantOf(manifestPath);
        return _cacheFiles[manifestPath] = _variantRuleCollection.TryGetValue(variant, out var target)
            ? manifestPath.Replace(variant, target)
            : manifestPath;
    }

    private static string VariantOf(string path) => _regex.Match(path).Groups[1].Value;
}
