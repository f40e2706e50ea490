namespace Game.Net;

/// <summary>The state of a call.</summary>
public enum HttpStatus { None, Prepare, Send, Succ, Fail }
