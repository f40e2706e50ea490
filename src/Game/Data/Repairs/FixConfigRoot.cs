/*
 * Holds the repair entries by id, with loading and lookup inherited from SimpleConfigRoot.
 */
namespace Game.Data;

public sealed class FixConfigRoot : SimpleConfigRoot<FixConfig>;
