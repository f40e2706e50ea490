using System.Buffers;
using Microsoft.AspNetCore.Http;

namespace Server;

/// <summary>
/// Filters requests before they are handled. Every web page that the player opens can reach a local port, and any program on the
/// machine could send more than fits into memory.
/// </summary>
internal sealed class Gate(ServerMode mode) : IDisposable
{
    public const string Protobuf = "application/x-protobuf";

    /// <summary>Largest body in bytes. Only uploads are large, and only players upload.</summary>
    public const int LargestBody = 8 << 20, SmallBody = 256 << 10;

    /// <summary>New memory for each upload would take as long as reading it.</summary>
    private static readonly ArrayPool<byte> Bodies = ArrayPool<byte>.Create(LargestBody, maxArraysPerBucket: 2);

    private readonly SemaphoreSlim largeBodies = new(4);

    /// <summary>
    /// Refuses requests from web pages. A browser names the page in "Origin"; a page that has pointed its own domain at this machine still
    /// shows it in "Host".
    /// </summary>
    public Task RefuseWebPages(HttpContext context, RequestDelegate next)
    {
        var request = context.Request;
        var host = request.Host.Host;
        var isOwn = host is "127.0.0.1" or "localhost" || host.Equals(mode.Public?.Host, StringComparison.OrdinalIgnoreCase);
        if (isOwn && !request.Headers.ContainsKey("Origin"))
            return next(context);

        context.Response.StatusCode = StatusCodes.Status403Forbidden;
        return Task.CompletedTask;
    }

    /// <returns>The body in borrowed memory, for <see cref="Return"/>.</returns>
    /// <exception cref="BadHttpRequestException">The request can't come from the game.</exception>
    public async Task<ArraySegment<byte>> ReadCall(HttpRequest request, string path, bool hasSession)
    {
        if (HttpMethods.IsGet(request.Method) && path == Game.Net.NTPHttp.Time)
            return ArraySegment<byte>.Empty;

        if (!HttpMethods.IsPost(request.Method))
            throw new BadHttpRequestException("no POST", StatusCodes.Status405MethodNotAllowed);

        if (request.ContentType != Protobuf) // a page can't send this type without asking first
            throw new BadHttpRequestException("no message", StatusCodes.Status415UnsupportedMediaType);

        if (request.ContentLength is not { } length)
            throw new BadHttpRequestException("no length", StatusCodes.Status411LengthRequired);

        if (length > (hasSession ? LargestBody : SmallBody))
            throw new BadHttpRequestException("too large", StatusCodes.Status413PayloadTooLarge);

        if (length <= SmallBody)
            return await Read(request, length);

        await largeBodies.WaitAsync(request.HttpContext.RequestAborted);
        try
        {
            return await Read(request, length);
        }
        finally
        {
            largeBodies.Release();
        }
    }

    /// <summary>Takes back the memory of a body that has been read.</summary>
    public static void Return(ArraySegment<byte> body) => Bodies.Return(body.Array!);

    public void Dispose() => largeBodies.Dispose();

    private static async Task<ArraySegment<byte>> Read(HttpRequest request, long length)
    {
        var body = new ArraySegment<byte>(Bodies.Rent((int)length), 0, (int)length);
        await request.Body.ReadExactlyAsync(body);
        return body;
    }
}
